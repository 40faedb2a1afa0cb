/*
 * Serves each employee's notifications, grouped by day, with counts of unread ones, and the public
 * page that announcements lead to. An inbox is seeded when an employee first asks and then stays
 * in memory, so what is marked as read remains so. Stored notifications become records only on the
 * way out, through `toRecord`. `panel` offers categories as choices for pushing.
 */
import type { NotificationGroup, NotificationRecord } from '../../app/features/notifications/types';
import {
  baseOf,
  envelope,
  paged,
  refuse,
  withoutSignIn,
  type Backend,
  type Call,
  type PanelEntries,
} from '../backend';
import { bookingsOn } from '../records/room-bookings';
import { articles } from '../seeds/articles';
import { categories, seedNotifications, type Notification } from '../seeds/notifications';
import { day } from '../seeds/values';
import { escaped, sendPage } from '../send-page';

/** Sign in as this employee to see news pop up over home. */
const SEES_POPUP = 'bayu';

/**
 * Counts notifications, not days.
 */
const PAGE_SIZE = 15;

function toRecord({ article, received, ...notification }: Notification, call: Call) {
  const base = baseOf(call);
  // `article` and `received` are kept out of the record and replaced by addresses and a formatted
  // date. Where there is an article, its announcement page takes the place of the notification's
  // own link.
  const record: NotificationRecord = {
    ...notification,
    receivedDate: received.format('YYYY-MM-DD HH:mm:ss.SSS000 ZZ'),
    image: article && `${base}/pictures/sample/articles/${article.id}.png`,
    mobileLink: article
      ? `${base}/announcements/${article.language}/${article.id}`
      : notification.mobileLink,
  };
  return record;
}

function byDay(notifications: Notification[], call: Call) {
  // A Map keeps the order in which keys were added, so days appear in the order of their first
  // notification. Those of one day are gathered even if others stand between them.
  const groups = new Map<string, NotificationGroup>();
  for (const notification of notifications) {
    const groupDate = notification.received.format('YYYY-MM-DD');
    const group = groups.get(groupDate) ?? { groupDate, notifications: [] };
    group.notifications.push(toRecord(notification, call));
    groups.set(groupDate, group);
  }
  return [...groups.values()];
}

export default (): Backend => {
  const inboxes = new Map<string, Notification[]>();
  const inboxOf = ({ employee }: Call) => {
    const tomorrow = bookingsOn(day(1).format('YYYY-MM-DD'), employee);
    // Tomorrow's first booking without a session name goes into the seed. Once the inbox exists,
    // later bookings no longer alter it.
    const inbox =
      inboxes.get(employee.id) ?? seedNotifications(tomorrow.find((each) => !each.sessionName));
    inboxes.set(employee.id, inbox);
    return inbox;
  };
  // Only the caller's inbox is searched, so an id from someone else's is refused like an unknown
  // one.
  const find = (call: Call) =>
    inboxOf(call).find(({ id }) => id === call.params.id) ??
    refuse(400, 'This notification is no longer here.');
  return {
    'GET /notification/countMyNotification': (call) =>
      envelope(
        categories.map(({ categoryId, categoryTitle }) => ({
          categoryId,
          categoryTitle,
          count: inboxOf(call).filter((each) => each.categoryId === categoryId && !each.isRead)
            .length,
        })),
      ),
    'GET /notification/myNotification': (call) => {
      const { popupNotification, category } = call.query;
      // This branch ignores category and page: it takes at most three notifications with an
      // article, and gives everyone but `SEES_POPUP` an empty list.
      if (popupNotification) {
        const popups = inboxOf(call).filter(({ article }) => article);
        return envelope(call.employee.id === SEES_POPUP ? byDay(popups.slice(0, 3), call) : []);
      }
      const chosen = inboxOf(call).filter(({ categoryId }) => categoryId === category);
      // The page is cut before grouping, so one day can be spread over two pages. With 20
      // notifications of the same day, the first page has 15 and the second 5, both under the same
      // `groupDate`.
      const { data = [], ...more } = paged(chosen, call.query, PAGE_SIZE);
      return { ...more, data: byDay(data, call) };
    },
    'GET /notification/myNotification/:id': (call) => envelope(toRecord(find(call), call)),
    'POST /notification/read/all': (call) => {
      // Marks the stored objects themselves, across all categories, so the next count finds
      // nothing unread.
      inboxOf(call).forEach((notification) => (notification.isRead = true));
      return envelope();
    },
    'POST /notification/read/:id': (call) => {
      find(call).isRead = true;
      return envelope();
    },

    /** This page is open to everyone, since notifications lead there without the user's tokens. */
    'GET /announcements/:language/:id': withoutSignIn(({ params, reply }) => {
      const article = articles.find(({ id }) => id === params.id);
      if (!article) return reply.code(404).send('Not found');
      const isIndonesian = params.language === 'id';
      // Titles and paragraphs are put into HTML, so they are escaped first; otherwise a `<` in a
      // text would be read as the start of a tag.
      const title = escaped(isIndonesian ? article.titleID : article.titleEN);
      const text = isIndonesian ? article.textID : article.textEN;
      const cover = `<img class="cover" src="/prod/pictures/sample/articles/${article.id}.png" alt="" />`;
      const paragraphs = text.map((paragraph) => `<p>${escaped(paragraph)}</p>`).join('');
      const body = `${cover}<h1>${title}</h1>${paragraphs}`;
      return sendPage(reply, title, body, params.language);
    }),
  };
};

export const panel = (): PanelEntries => ({
  push: categories
    .filter(({ categoryId }) => categoryId !== 'GENERAL')
    .map(({ categoryId, categoryTitle }) => ({ name: categoryTitle, value: categoryId })),
});
