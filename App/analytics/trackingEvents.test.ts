/*
 * Checks which properties of an opened push reach Mixpanel.
 */
import {clearRecordedEvents, recordedEvents} from './recorder'
import {trackNotificationOpened} from './trackingEvents'

// The filter counts only for 'new_items', which is reported as 'new_articles'. Its first section
// is used, and text that is not JSON costs the event its section but does not stop it.
test.each([
  [{notification_type: 'message', filter: '["food"]'}, {notification_type: 'message'}],
  [
    {notification_type: 'new_items', filter: '["borrow","food"]'},
    {notification_type: 'new_articles', article_section: 'borrow'},
  ],
  [{notification_type: 'new_items', filter: 'borrow'}, {notification_type: 'new_articles'}],
  [{notification_type: 'new_items', filter: ''}, {notification_type: 'new_articles'}],
])('opening the push %j', (push, properties) => {
  clearRecordedEvents()
  trackNotificationOpened(push)
  expect(recordedEvents()).toEqual([{provider: 'mixpanel', name: 'NOTIFICATION_OPENED', properties}])
})
