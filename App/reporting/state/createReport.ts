import {callService} from '@/core/api/callService'
import {type ApiError, CLIENT_ERROR} from '@/core/api/errors'
import {logger} from '@/core/log'
import type {Thunk} from '@/core/store/types'
import {failureText} from '@/core/tellFailure'
import {redirectToReportAddComment, redirectToSuccessModal} from '@/navigation/redirects/modals'
import {alert} from '@/platform/alert'
import {createQueue} from '@/platform/queue'
import {successModalType} from '@/ui/success/successModalType'
import {ReportReason} from './reportTypes'

const log = logger('app:redux:modules:reporting:create')
const logComment = logger('app:redux:modules:reporting:add-comment')

export type ReportedId = number | string

/** Sends a report, and gives its id. */
const sendReport =
  (type: string, id: ReportedId, reason: string, description: string): Thunk<Promise<number>> =>
  async (dispatch) => {
    log(`Creating report for ${type} ${id} ${reason} ${description}`)
    try {
      const report = await dispatch(
        callService<{id: number}>('POST', '/api/v2/report', {type, id, reason, description}),
      )
      log('Successfully created a new report', report.id)
      return report.id
    } catch (failure) {
      log('Failed to create new report', failure)
      throw failure
    }
  }

/** One entry for each report on whose answer the app waits. */
export const awaited = createQueue<true>()
/** An answer that takes longer holds nobody back any more. */
const PATIENCE = 15_000

async function awaitAnswer<Answer>(answer: Promise<Answer>) {
  let timer: ReturnType<typeof setTimeout> | undefined
  const patience = new Promise((resolve) => {
    timer = setTimeout(resolve, PATIENCE)
  })
  awaited.add(true)
  await Promise.race([answer.catch(() => undefined), patience])
  clearTimeout(timer)
  awaited.next()
  return answer
}

/** The service says why it does not take a report, such as one of the user's own event. */
export function reportFailureText(failure: unknown) {
  const {type, error} = failure as Partial<ApiError>
  const reason = type === CLIENT_ERROR && error?.errors?.[0]
  return typeof reason === 'string' ? reason : failureText(failure)
}

const running = new Set<string>()

/**
 * Reports something for a reason picked from a menu. Then it thanks the user, or asks for words when none of the
 * reasons fitted. Never rejects.
 */
export const createReport =
  (type: string, id: ReportedId, reason: string, description: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    const key = [type, id, reason, description].join()
    if (running.has(key)) return
    running.add(key)
    try {
      const reportId = await awaitAnswer(dispatch(sendReport(type, id, reason, description)))
      if (description === ReportReason.OTHER) redirectToReportAddComment({id: reportId})
      else redirectToSuccessModal({type: successModalType.REPORT_CREATE})
    } catch (failure) {
      alert('', reportFailureText(failure))
    } finally {
      running.delete(key)
    }
  }

/** Adds the user's own words to a report that has been sent. */
export const addReportComment =
  (reportId: number, content: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    logComment('Adding comment to report', reportId)
    try {
      await dispatch(callService('POST', `/api/v2/reports/${reportId}/comments`, {content}))
      logComment('Successfully added comment to report', reportId)
    } catch (failure) {
      logComment('Failed to add comment to report', failure)
      throw failure
    }
  }

/** What of a report has arrived. */
export interface Progress {
  reportId?: number
}

/** Sends a report together with the user's own words. Tried again with the same `progress`, it sends only the rest. */
export const createReportWithComment =
  (
    type: string,
    id: ReportedId,
    reason: string,
    description: string,
    comment: string,
    progress: Progress = {},
  ): Thunk<Promise<void>> =>
  async (dispatch) => {
    progress.reportId ??= await dispatch(sendReport(type, id, reason, description))
    await dispatch(addReportComment(progress.reportId, comment))
  }
