/*
 * Binds route names to the helpers of `navigation`, so that a feature can open a screen it does
 * not import. The helper runs once, when this module loads, and gives back a function; the screen
 * opens only when that function is called, with the route's parameters if it has some. The helper
 * decides what happens to the open screens: `navigateTo` returns to the screen if it is open and
 * closes those above it, while `pushTo` puts another one on top. The constant's name does not
 * always tell which of the two it uses.
 */
import { navigateTo, popCurrentAndNavigateTo, pushTo, resetTo } from './navigation';

/*
 * These functions open screens of other features, so that no feature imports another.
 * Each feature's routes.ts declares the parameters.
 */

export const navigateToHome = navigateTo('HomeStack');

/**
 * The list and the single auction are separate routes, so going from one to the other leaves the
 * list below, ready for the way back.
 */
export const navigateToAuctionList = navigateTo('AuctionListContainer');
export const navigateToAuction = navigateTo('AuctionContainer');

export const navigateToBenovaDashboard = navigateTo('BenovaDashboardContainer');

export const navigateToGraphicDashboard = navigateTo('GraphicDashboard');
export const navigateToSummaryDirectorate = navigateTo('SummaryDirectorate');
export const navigateBreakdownGroupHead = navigateTo('BreakdownGroupHead');

export const navigateToCentralizedApproval = navigateTo('CentralizedApprovalContainer');

export const navigateToChallenge = navigateTo('ChallengeListContainer');

export const navigateToDocumentRequestDashboard = navigateTo('DocumentRequest');

export const navigateToDocuments = navigateTo('DocumentsContainer');

export const navigateToFamilyMemberContainer = navigateTo('FamilyMemberContainer');
export const navigateToProfileSettings = navigateTo('ProfileSettingsContainer');
export const navigateToFamilyCovidInformation = navigateTo('FamilyCovidInformation');

export const navigateToFormsList = navigateTo('FormsListContainer');

export const navigateToChangePassword = navigateTo('ChangePassword');

export const navigateToHealthDashboard = navigateTo('HealthDashboard');
export const navigateToHealthSubmission = navigateTo('HealthSubmission');
export const navigateToMoodSubmission = navigateTo('MoodSubmissionContainer');
export const navigateToQRStatusDetailContainer = navigateTo('QRScanStatusDetailContainer');

export const navigateToMarketplace = navigateTo('MarketHomeContainer');
/**
 * With `pushTo`, a product opened from another product gets a screen of its own, and going back
 * shows the first one again. With `navigateTo`, the open product screen would be used again with
 * the new parameters.
 */
export const navigateToMarketplaceProduct = pushTo('MarketProductContainer');

export const navigateToMeetTheTeam = navigateTo('MeetTheTeamContainer');

export const navigateToMeetingRoomsList = navigateTo('MeetingRoomListContainer');
export const navigateToMeetingRoomSearch = navigateTo('MeetingRoomSearchContainer');

export const navigateToSearchMembersList = navigateTo('SearchMembersList');
export const navigateToSearchMembersTabs = navigateTo('SearchMembersTabs');
export const navigateToRemindMembersList = navigateTo('RemindMembersList');
export const navigateToRemindMembersTabs = navigateTo('RemindMembersTabs');

export const navigateToMentoringDashboard = navigateTo('MentoringDashboardContainer');
/**
 * Pushed for the same reason as a product: one profile may lie above another.
 */
export const navigateToStudentViewMentorProfile = pushTo('StudentViewMentorProfile');
export const navigateToMentorProgram = navigateTo('MentorProgramContainer');

export const navigateToNetworkQuality = navigateTo('NetworkQuality');

/**
 * The string selects the screen, not the constant's name. The string has to match a route that
 * some feature declares.
 */
export const navigateToChecklist = navigateTo('NewJoinerContainer');

export const navigateToNewsArticles = navigateTo('NewsArticlesContainer');

export const navigateToNotifications = navigateTo('NotificationsContainer');

export const navigateToWFOReservation = navigateTo('WFOReservationContainer');
export const navigateToSelfAssessmentWFOReservation = navigateTo(
  'SelfAssessmentWFOReservationContainer',
);

export const navigateToScanQR = pushTo('ScanQRContainer');

export const navigateToRoviaLandingPage = navigateTo('RoviaLandingPage');

export const navigateToMyPoints = navigateTo('MyPointsContainer');

export const navigateToQuizList = navigateTo('QuizListContainer');

export const navigateToProductivityReport = navigateTo('ProductivityReportContainer');
export const navigateToWFOReservationReport = navigateTo('WFOReservationReport');

export const navigateToSearchContainer = navigateTo('SearchResults');

export const navigateToSelfAssessmentIntro = navigateTo('SelfAssessmentIntro');
export const navigateToSelfAssessment = navigateTo('SelfAssessment');
/**
 * The present screen goes away once the new one covers it. From a list with this screen's
 * predecessor on top, going back then leads to the list and not to the predecessor.
 */
export const popCurrentAndNavigateToSelfAssessmentIntro =
  popCurrentAndNavigateTo('SelfAssessmentIntro');
export const popCurrentAndNavigateToSelfAssessment = popCurrentAndNavigateTo('SelfAssessment');

export const navigateToSettings = navigateTo('Settings');

export const navigateToPIN = navigateTo('PIN');
export const resetAndNavigateToDualAuthLogin = resetTo('DualAuthLogin');

export const navigateToYammer = navigateTo('YammerContainer');

export const navigateToUnwellQuestionnaire = navigateTo('UnwellQuestionnaire');
/**
 * `navigateToUnwellQuestionnaire` keeps the present screen below the questionnaire. Choose this
 * one if the user must not come back to it.
 */
export const popCurrentAndNavigateToUnwellQuestionnaire =
  popCurrentAndNavigateTo('UnwellQuestionnaire');
