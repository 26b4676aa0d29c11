import {connect} from 'react-redux'

/** Binds a component to the store. In new components the hooks read better. */
export const appConnect = connect
