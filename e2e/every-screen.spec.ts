import { setTimeout as delay } from 'node:timers/promises';

import type { Page } from '@playwright/test';
import axe, { type AxeResults } from 'axe-core';

import type { Routes } from '../app/core/navigation/navigation';
import { expect, test, type Start } from './fixtures';

const building = { id: 'tower', name: 'Kivo Belora Tower' };
const search = { selectedType: 'INTERNAL', date: '2026-03-06', building } as const;
const booking = {
  roomId: 'poso',
  name: 'Partner Day',
  detail: '',
  fromTimePeriod: '2026-03-06 15:00:00',
  toTimePeriod: '2026-03-06 16:00:00',
};
const reminders = {
  navigationTitle: 'Not Submit Member',
  page: 'HEALTH_DASHBOARD',
  paramsData: {},
} as const;

/** What each screen opens with. A new one needs its line here. That for web pages shows none of ours. */
const screens: { [Name in Exclude<keyof Routes, 'WebViewContainer'>]: Start<Name> } = {
  HomeStack: {},
  MainLogin: { as: '' },
  Auth: { as: '', params: { login: true } },
  AuctionListContainer: {},
  AuctionContainer: { params: { id: 'chair' } },
  AuctionClaimSubmissionContainer: { params: { id: 'laptop-won' } },
  BenovaDashboardContainer: {},
  MedicalBenefitContainer: {},
  UpdateMedicalBenefitContainer: {},
  BenovaPinContainer: {},
  BenovaUpdatePinContainer: {},
  BenovaClaimContainer: { params: { isEligible: true, isClaimsPage: true } },
  BenovaClaimCategory: {},
  BenovaClaimForm: { params: { type: 'TRAVEL' } },
  GraphicDashboard: {
    as: 'siti',
    state: { healthReducer: { ertType: { healthAssessment: true } } },
  },
  GraphicsReportContainer: { as: 'siti' },
  SummaryDirectorate: { as: 'nadia' },
  BreakdownGroupHead: { as: 'siti' },
  CentralizedApprovalContainer: { as: 'rizky' },
  ChallengeListContainer: { params: { challengeId: 'reading' } },
  ChallengeDetailsContainer: { params: { id: 'reading', isFull: 'NON QUOTA CHALLENGE' } },
  ChallengeLeaderboardContainer: {
    params: { item: { id: 'reading', title: 'One Chapter Before Bed', type: 'amount' } },
  },
  MyPostsContainer: { params: { id: 'reading', type: 'amount', isFriend: false, ended: false } },
  NewPostContainer: { params: { id: 'reading', type: 'amount' } },
  DocumentRequest: { params: { fromNotification: true, type: 2 } },
  DocumentRejectedReason: { params: { id: 'ayu-7' } },
  DocumentCategories: {},
  LetterApplication: {},
  LoanApplication: {},
  VisaApplication: {},
  DocumentsContainer: {},
  FolderContainer: { params: { folderId: 'doc-22', folderName: 'Safety Bulletins' } },
  FileContainer: { params: { fileId: 'doc-58' } },
  DocumentsSearchContainer: {},
  DetailedConditionsContainer: { as: 'putri' },
  FamilyCovidInformationChangeToNegative: {
    as: 'dimas',
    params: {
      updateUser: {
        userId: 'dimas-case',
        relationship: 'Husband/Wife',
        fullName: 'Maya Puspita',
        address: 'Jl. Cempaka Putih Tengah No. 45, Jakarta Pusat',
      },
    },
  },
  FamilyMemberContainer: { as: 'dimas' },
  ProfileSettingsContainer: {},
  AddEditFamilyMemberContainer: { as: 'dewi', params: { userData: { ID: 'dewi-child' } } },
  FamilyCovidInformation: { as: 'dimas', params: { familyCovidInformation: { id: 'dimas-case' } } },
  FormsListContainer: {},
  GuestLogin: { as: '' },
  GuestRegister: { as: '' },
  ForgotPassword: { as: '' },
  ChangePassword: { as: 'yohana' },
  HealthDashboard: { as: 'siti' },
  HealthSubmission: {},
  ON_LEAVE_SUBMISSION: {},
  MoodSubmissionContainer: { as: 'nadia', params: { isGood: true } },
  QRScanStatusDetailContainer: {},
  ScanQRContainer: {},
  MarketHomeContainer: {},
  MarketSearchContainer: {},
  MarketCategoryContainer: { params: { categoryId: 'gadgets', categoryName: 'Gadgets' } },
  MarketProductContainer: { params: { productId: 'bicycle' } },
  MarketSellerProductContainer: {
    params: { seller: { id: 'dimas', name: 'Dimas Nugroho', email: 'dimas@example.com' } },
  },
  MarketWishlistContainer: {},
  SellerProfileContainer: {},
  ManageSellerProductContainer: {},
  AddEditProductContainer: {},
  MeetTheTeamContainer: {},
  MemberListContainer: {
    params: {
      isOrganization: false,
      item: {
        id: 'support-1',
        name: 'People Services',
        members: [
          { id: 'nadia', name: 'Nadia Safitri', email: 'nadia@example.com', showEmail: true },
        ],
      },
    },
  },
  MeetingRoomListContainer: {},
  MeetingRoomSearchContainer: {},
  MeetingRoomSearchResultsContainer: { params: { search } },
  MeetingRoomDetailContainer: { as: 'siti', params: { roomID: 'toba', name: 'Toba', search } },
  MeetingRoomMakeReservationContainer: { params: { id: 'toba', floor: '12', capacity: 6, search } },
  MeetingDetailsContainer: { params: { item: { id: 'toba-20260305090000' } } },
  MeetingRoomEditContainer: {
    params: {
      booking: {
        ...booking,
        id: 'made-1',
        date: '06/03/2026',
        roomName: 'Poso',
        roomCapacity: 8,
        floor: { name: '21' },
        building,
      },
    },
  },
  ExternalUsersContainer: { params: { item: booking } },
  SearchMembersList: {
    as: 'siti',
    params: {
      navigationTitle: 'Work From Office',
      pageTitle: 'List Of Member',
      paramsData: { workplace: 'WFO' },
    },
  },
  SearchMembersTabs: {
    as: 'siti',
    params: {
      navigationTitle: 'Unwell Member',
      paramsData: { division: 'People and Culture', submit: true, condition: 'UNWELL' },
    },
  },
  RemindMembersList: { as: 'nadia', params: reminders },
  RemindMembersTabs: { as: 'nadia', params: reminders },
  MentoringDashboardContainer: {},
  SessionSearchContainer: {},
  SearchForSessionContainer: { params: { searchKey: 'radio' } },
  SearchForMentorContainer: { params: { searchKey: 'radio' } },
  SessionDetailsContainer: { as: 'siti', params: { id: 'coaching-siti', isMentor: true } },
  SessionAttendeesContainer: { as: 'siti', params: { id: 'coaching-siti', isMentor: true } },
  StudentProfileContainer: {},
  StudentViewMentorProfile: { params: { isStudent: true, mentorID: 'mentor-rizky' } },
  MentorProgramContainer: { as: 'dimas' },
  CreateUpdateMentorProfileContainer: { as: 'siti' },
  MentorProfileContainer: { as: 'siti', params: { isStudent: false } },
  CreateSessionContainer: { as: 'dimas' },
  NetworkQuality: { as: 'dimas' },
  NewJoinerContainer: { as: 'putri' },
  NewsArticlesContainer: {},
  NotificationsContainer: {},
  NotificationDetailsContainer: {
    params: {
      notificationData: {
        id: 'marketplace-134',
        title: 'Is your guitar still for sale?',
        isRead: true,
        receivedDate: '2026-03-03 08:22:28',
      },
    },
  },
  WFOReservationContainer: { as: 'nurul' },
  WFOReservationCalendarContainer: { as: 'nurul' },
  WFOReservationConfirmationContainer: {
    as: 'nurul',
    params: { month: '2026-03-01', timedOut: [] },
  },
  WFOReservationResultsContainer: {
    as: 'nurul',
    params: { type: 'ALL_NEED_APPROVAL', timedOut: [] },
  },
  WFOReservationRequestContainer: { as: 'nadia' },
  SelfAssessmentWFOReservationContainer: {
    as: 'slamet',
    params: { type: 0, selectedWFOType: '2026-03-05' },
  },
  Intro: { as: '' },
  RoviaLandingPage: { as: 'fajar' },
  RoviaContainer: { as: 'fajar' },
  CreateAndChangeScheduleContainer: { as: 'fajar', params: { id: null } },
  RoviaDetailBookedContainer: { as: 'fajar' },
  MyPointsContainer: {},
  PointHistoryContainer: {},
  PointTermsContainer: {},
  QuizListContainer: { params: { quizId: 'archipelago' } },
  QuizDetailsContainer: { params: { id: 'archipelago' } },
  QuizQuestionContainer: { params: { id: 'archipelago' } },
  QuizLeaderboardContainer: { params: { quizData: { id: 'safety', name: 'Quiz' } } },
  ProductivityReportContainer: { as: 'dimas' },
  HealthWorkingStatusReportContainer: { as: 'dimas', params: { reportType: 'WFO' } },
  WFOReservationReport: { as: 'nadia' },
  SearchResults: {},
  SelfAssessmentIntro: { as: 'siti' },
  SelfAssessment: { as: 'nurul', params: { type: 0, date: '2026-03-05' } },
  Settings: {},
  BiometricChangeContainer: { params: { method: 'TOUCH_ID' } },
  ChangeLanguage: { state: { appReducer: { onboarded: true } } },
  DualAuthLogin: { params: { availableMethod: 'TOUCH_ID' } },
  PIN: { state: { appReducer: { onboarded: true } } },
  Completed: { params: { updated: false }, state: { appReducer: { onboarded: true } } },
  YammerContainer: {},
  UnwellQuestionnaire: { as: 'siti' },
};

/** What may move while a screen loads, as browsers count it. */
const MOST_SHIFT = 0.05;

/** The height of an Android phone's own bar, which lies over the lower edge. */
const BAR = 48;

/** Scrolls everything to its end, and finds what can be read or tapped beneath that bar. */
async function findBeneath(bar: number) {
  const scrolling = [...document.querySelectorAll('*')].filter((part) =>
    /auto|scroll/.test(getComputedStyle(part).overflowY),
  );
  const heights = () => scrolling.reduce((sum, { scrollHeight }) => sum + scrollHeight, 0);
  for (let before = 0; before !== heights();) {
    before = heights();
    scrolling.forEach((part) => (part.scrollTop = part.scrollHeight));
    await new Promise((resolve) => setTimeout(resolve, 150));
  }
  const found = new Set<string | null>();
  for (let y = innerHeight - bar + 4; y < innerHeight; y += 8)
    for (let x = 20; x < innerWidth; x += 10) {
      const part = document.elementFromPoint(x, y);
      const isText = part?.childNodes[0]?.nodeType === Node.TEXT_NODE;
      if (isText || part?.closest('iframe, input, [role=button], [role=link]'))
        found.add(part!.textContent || part!.outerHTML);
    }
  return [...found];
}

interface Shift extends PerformanceEntry {
  value: number;
  sources: { node?: Node }[];
}

/** One page for all screens of a worker: a new page would load the whole app again each time. */
const everyScreen = test.extend<object, { lasting: Page }>({
  lasting: [
    async ({ browser, sandbox }, use, { project }) => {
      const context = await browser.newContext({ ...project.use, baseURL: sandbox.address });
      const page = await context.newPage();
      const browserItself = await context.newCDPSession(page);
      await browserItself.send('Emulation.setSafeAreaInsetsOverride', {
        insets: { bottom: BAR, bottomMax: BAR },
      });
      await page.addInitScript(() => {
        localStorage.clear();
        const moved: [number, ...unknown[]][] = [];
        Object.assign(window, { moved });
        new PerformanceObserver((list) => {
          for (const { value, sources } of list.getEntries() as Shift[])
            moved.push([value, ...sources.map(({ node }) => node?.textContent?.slice(0, 40))]);
        }).observe({ type: 'layout-shift', buffered: true });
      });
      // Slow enough to show the screen as it is before the replies.
      await page.route('**/prod/**', async (route) => {
        await delay(300);
        await route.fallback();
      });
      await use(page);
      await context.close();
    },
    { scope: 'worker' },
  ],
  page: ({ lasting }, use) => use(lasting),
});

for (const [name, start] of Object.entries(screens))
  everyScreen(`${name} is steady, named, and fit for everybody`, async ({ page, open }) => {
    // Indonesian has the longer words.
    await open(name as never, { ...start, language: 'ID' } as never);
    await expect(page).toHaveTitle(/. – New Vireon$/);
    await expect(page.getByRole('progressbar')).toHaveCount(0);
    // Also waits for content that has no placeholder.
    await delay(400);

    const moved = await page.evaluate<[number, ...string[]][]>('moved');
    const shift = moved.reduce((sum, [value]) => sum + value, 0);
    expect(shift, JSON.stringify(moved)).toBeLessThan(MOST_SHIFT);
    await page.evaluate(axe.source);
    const { violations } = await page.evaluate<AxeResults>('axe.run()');
    const grave = violations.filter(({ impact }) => impact === 'serious' || impact === 'critical');
    expect(grave.map(({ id, nodes }) => [id, ...nodes.map(({ html }) => html)])).toEqual([]);
    expect(await page.evaluate(findBeneath, BAR)).toEqual([]);
  });
