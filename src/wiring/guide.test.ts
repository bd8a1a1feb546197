/*
 * Compares the price written in the guide with the one that `campaignPrice` works out for a career
 * without fans.
 */
import { expect, test } from 'vitest';
import { career, useCareer } from '../../testing/careers';
import { campaignPrice } from '../career/evolution/fans/country-campaign';
import { formatNumber } from '../core/format';
import { cvtGuideSections } from '../shell/guide/read-guide.data';

test('the guide names what a campaign in a country costs', () => {
  useCareer(career({ fans: 0 }));
  const texts = cvtGuideSections.flatMap(({ content }) => content.map(({ p }) => p));
  const campaign = texts.find((text) => text.includes('A campaign there'));
  // If no paragraph has the words searched for, `campaign` is undefined and this fails as well.
  expect(campaign).toContain(`$${formatNumber(campaignPrice().cash)}`);
});
