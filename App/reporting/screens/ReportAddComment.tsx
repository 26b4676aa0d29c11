import {useTexts} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {ROUTE_NAMES} from '@/navigation/routeNames'
import {useParams} from '@/navigation/routeParams'
import {ReportForm} from '../components/ReportForm'
import {addReportComment} from '../state/createReport'
import {returnToReportable} from '../state/returnToReportable'

const thank = () => returnToReportable(ROUTE_NAMES.REPORT_ADD_COMMENT)

/** Asks for words about a report that has been sent already, so they may as well be left out. */
export function ReportAddComment() {
  const t = useTexts('scenes.reportAddComment')
  const dispatch = useDispatch()
  const {id} = useParams('ReportAddComment')
  const send = async (comment: string) => {
    await dispatch(addReportComment(id, comment))
    thank()
  }
  return <ReportForm message={t('message')} send={send} leaveLabel={t('skipButton')} leave={thank} />
}
