/*
 * Takes the subject and reason from the route's parameters and the words from the form, sends them
 * in two steps through one dispatch, and closes only after both have arrived.
 */
import {useState} from 'react'
import {useTexts} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {ROUTE_NAMES} from '@/navigation/routeNames'
import {useParams} from '@/navigation/routeParams'
import {ReportForm} from '../components/ReportForm'
import {createReportWithComment, type Progress} from '../state/createReport'
import {leaveReport, returnToReportable} from '../state/returnToReportable'

/** Reports something in the user's own words. */
export function ReportWithComment() {
  const t = useTexts('scenes.reportWithComment')
  const dispatch = useDispatch()
  const {type, id, reason, description} = useParams('ReportWithComment')
  // Never replaced while the screen lives: createReportWithComment writes the report's id into it,
  // so if only the comment fails, a second try does not post the report twice.
  const [progress] = useState<Progress>({})
  const send = async (comment: string) => {
    await dispatch(createReportWithComment(type, String(id), reason, description, comment, progress))
    returnToReportable(ROUTE_NAMES.REPORT_WITH_COMMENT)
  }
  const leave = () => leaveReport(ROUTE_NAMES.REPORT_WITH_COMMENT)
  return <ReportForm message={t('message')} send={send} leaveLabel={t('backButton')} leave={leave} />
}
