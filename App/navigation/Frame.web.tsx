export {NavigationBar as Frame} from '../../web/NavigationBar'
