/*
 * Stacks the content sliders of home below each other, in a fixed order. Each slider is a
 * component that loads its own list and passes it to `HomeSlider`, along with a title, sizes and a
 * way to see more. The `part` name ties a slider to the configuration, which `Config` loads
 * separately. Mentors, auctions and products are for company users only.
 */
import { useDispatch } from 'react-redux';

import { useList } from '@/core/loading/loaded';
import {
  navigateToAuctionList,
  navigateToMarketplace,
  navigateToMentoringDashboard,
  navigateToNewsArticles,
} from '@/core/navigation/destinations';
import { isCompanyUserSelector, selectedLanguage } from '@/core/session/app-selectors';
import { useSelector } from '@/core/store/state';
import { scale } from '@/core/theme';
import { MentorTile, requestMentorSpotlight } from '@/features/mentoring/public';
import { setCategory } from '@/features/news/public';
import { useTexts } from '@/i18n';

import * as actions from '../actions';
import { AuctionCard } from './AuctionCard';
import { HomePart } from './HomePart';
import { HomeSlider } from './HomeSlider';
import { MarketCard } from './MarketCard';
import { NewsCard } from './NewsCard';

/** The lists load at once, without waiting for the configuration that says which of them are shown. */
export function ContentSliders() {
  // The lists load inside the components, so leaving a component out also means that its request
  // is not made for other users.
  const isCompanyUser = useSelector(isCompanyUserSelector);
  return (
    <>
      <Config />
      {isCompanyUser && <Mentors />}
      <Articles />
      {isCompanyUser && <Auctions />}
      {isCompanyUser && <Products />}
    </>
  );
}

/** Loads the configuration, and only shows if that fails. Each slider reads from it whether to show. */
function Config() {
  // Success renders null and so does the placeholder, which leaves the failure as the one state
  // with something to see. The list itself is not passed on from here.
  const list = useList(actions.getHomeConfig, {}, { reload: 'always' });
  return (
    <HomePart {...list} value={list.rows} placeholder={null} margins={{ marginTop: 28 }}>
      {() => null}
    </HomePart>
  );
}

/**
 * An item width of 0.5 gives a tile half of the width, where the other sliders use 0.62 or 0.37.
 */
function Mentors() {
  const t = useTexts();
  return (
    <HomeSlider
      {...useList(requestMentorSpotlight, {}, { reload: 'always' })}
      part="spotlight"
      title={t('home.banner_heading_5')}
      height={scale(136)}
      itemWidth={0.5}
      renderItem={(mentor) => <MentorTile {...mentor} />}
      onPressSeeMore={() => navigateToMentoringDashboard()}
    />
  );
}

function Articles() {
  const t = useTexts();
  const dispatch = useDispatch();
  // The language is a parameter of the request, so a change of language asks for articles in the
  // new one.
  const lang = useSelector(selectedLanguage);
  // The category is set before navigating, so that the news screen finds it in the store when it
  // first renders.
  const openNews = () => {
    dispatch(setCategory('News & Articles'));
    navigateToNewsArticles();
  };
  return (
    <HomeSlider
      {...useList(actions.getLatestArticles, { lang }, { reload: 'always' })}
      part="newsAndArticle"
      title={t('home.banner_heading_2')}
      height={scale(229)}
      itemWidth={0.62}
      renderItem={(article) => <NewsCard article={article} />}
      onPressSeeMore={openNews}
    />
  );
}

/**
 * The height covers picture and name together and is scaled with the screen, as in the other
 * sliders. Change it along with `AuctionCard`, whose name has a fixed height.
 */
function Auctions() {
  const t = useTexts();
  return (
    <HomeSlider
      {...useList(actions.getLatestAuctionData, {}, { reload: 'always' })}
      part="auction"
      title={t('home.banner_heading_4')}
      height={scale(167)}
      itemWidth={0.37}
      renderItem={(auction) => <AuctionCard auction={auction} />}
      onPressSeeMore={() => navigateToAuctionList()}
    />
  );
}

/**
 * Has the same shape as the other sliders, but is the only one that sets `keepsPlace`.
 */
function Products() {
  const t = useTexts();
  return (
    <HomeSlider
      {...useList(actions.getLatestMarketData, {}, { reload: 'always' })}
      keepsPlace
      part="eMarket"
      title={t('home.banner_heading_3')}
      height={scale(181)}
      itemWidth={0.37}
      renderItem={(product) => <MarketCard product={product} />}
      onPressSeeMore={() => navigateToMarketplace()}
    />
  );
}
