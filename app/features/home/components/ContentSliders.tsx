import { useDispatch } from 'react-redux';

import { isCompanyUserSelector, selectedLanguage } from '@/core/app-selectors';
import {
  navigateToAuctionList,
  navigateToMarketplace,
  navigateToMentoringDashboard,
  navigateToNewsArticles,
} from '@/core/destinations';
import { useList, useRecord } from '@/core/loaded';
import { useSelector } from '@/core/state';
import { scale } from '@/core/theme';
import { MentorTile, requestMentorSpotlight } from '@/features/mentoring/public';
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
  const lang = useSelector(selectedLanguage);
  const isCompanyUser = useSelector(isCompanyUserSelector);
  const forEmployees = isCompanyUser && {};
  // The lists load at once, and do not wait for the word which of them are shown.
  const config = useRecord(actions.getHomeConfig);
  const mentors = useList(requestMentorSpotlight, forEmployees);
  const articles = useList(actions.getLatestArticles, { lang });
  const auctions = useList(actions.getLatestAuctionData, forEmployees);
  const products = useList(actions.getLatestMarketData, forEmployees);
  const openNews = () => {
    dispatch(setCategory('News & Articles'));
    navigateToNewsArticles();
  };
  return (
    <HomePart {...config} placeholder={null} margins={{ marginTop: 28 }}>
      {({ spotlight, newsAndArticle, auction, eMarket }) => (
        <>
          {isCompanyUser && isOn(spotlight) && (
            <HomeSlider
              {...mentors}
              title={t('home.banner_heading_5')}
              height={scale(136)}
              itemWidth={0.5}
              renderItem={(mentor) => <MentorTile {...mentor} />}
              onPressSeeMore={() => navigateToMentoringDashboard()}
            />
          )}
          {isOn(newsAndArticle) && (
            <HomeSlider
              {...articles}
              title={t('home.banner_heading_2')}
              height={scale(229)}
              itemWidth={0.62}
              renderItem={(article) => <NewsCard article={article} />}
              onPressSeeMore={openNews}
            />
          )}
          {isCompanyUser && isOn(auction) && (
            <HomeSlider
              {...auctions}
              title={t('home.banner_heading_4')}
              height={scale(167)}
              itemWidth={0.37}
              renderItem={(each) => <AuctionCard auction={each} />}
              onPressSeeMore={() => navigateToAuctionList()}
            />
          )}
          {isCompanyUser && isOn(eMarket) && (
            <HomeSlider
              {...products}
              keepsPlace
              title={t('home.banner_heading_3')}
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
