import { useDispatch } from 'react-redux';

import { isCompanyUserSelector } from '@/core/app-selectors';
import {
  navigateToAuctionList,
  navigateToMarketplace,
  navigateToMentoringDashboard,
  navigateToNewsArticles,
  navigateToStudentViewMentorProfile,
} from '@/core/destinations';
import { useSelector } from '@/core/state';
import { scale } from '@/core/theme';
import { MentorCard, requestMentorSpotlight } from '@/features/mentoring/public';
import { setCategory } from '@/features/news/public';
import { useTexts } from '@/i18n';

import * as actions from '../actions';
import type { HomeConfig } from '../types';
import { AuctionCard } from './AuctionCard';
import { HomePart } from './HomePart';
import { HomeSlider } from './HomeSlider';
import { MarketCard } from './MarketCard';
import { NewsCard } from './NewsCard';

const isOn = (flag: HomeConfig[keyof HomeConfig]) => Number(flag) === 1;

/** What the server wants to be shown, for this user. */
export function ContentSliders() {
  const t = useTexts();
  const dispatch = useDispatch();
  const home = useSelector((state) => state.homeReducer);
  const mentors = useSelector((state) => state.coachingAndMentoringReducer.mentorSpotlight);
  const isCompanyUser = useSelector(isCompanyUserSelector);
  const openNews = () => {
    dispatch(setCategory('News & Articles'));
    navigateToNewsArticles();
  };
  return (
    <HomePart value={home.homeConfig} request={actions.getHomeConfig} placeholder={null}>
      {(homeConfig) => (
        <>
          {isCompanyUser && isOn(homeConfig.spotlight) && (
            <HomeSlider
              title={t('home.banner_heading_5')}
              items={mentors}
              request={requestMentorSpotlight}
              height={scale(136)}
              itemWidth={0.5}
              renderItem={({ id, userId, name, expertises, sessions }) => (
                <MentorCard
                  userID={userId}
                  mentorName={name}
                  expertises={expertises}
                  sessionCount={sessions}
                  onPress={() =>
                    navigateToStudentViewMentorProfile({ isStudent: true, mentorID: id })
                  }
                />
              )}
              onPressSeeMore={() => navigateToMentoringDashboard()}
            />
          )}
          {isOn(homeConfig.newsAndArticle) && (
            <HomeSlider
              title={t('home.banner_heading_2')}
              items={home.latestArticles}
              request={actions.getLatestArticles}
              height={scale(229)}
              itemWidth={0.62}
              renderItem={(article) => <NewsCard article={article} />}
              onPressSeeMore={openNews}
            />
          )}
          {isCompanyUser && isOn(homeConfig.auction) && (
            <HomeSlider
              title={t('home.banner_heading_4')}
              items={home.latestAuctionData}
              request={actions.getLatestAuctionData}
              height={scale(167)}
              itemWidth={0.37}
              renderItem={(auction) => <AuctionCard auction={auction} />}
              onPressSeeMore={() => navigateToAuctionList()}
            />
          )}
          {isCompanyUser && isOn(homeConfig.eMarket) && (
            <HomeSlider
              keepsPlace
              title={t('home.banner_heading_3')}
              items={home.latestMarketData}
              request={actions.getLatestMarketData}
              height={scale(181)}
              itemWidth={0.37}
              renderItem={(product) => <MarketCard product={product} />}
              onPressSeeMore={() => navigateToMarketplace()}
            />
          )}
        </>
      )}
    </HomePart>
  );
}
