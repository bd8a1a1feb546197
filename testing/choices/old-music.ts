/*
 * Offers ways to earn again from music that is out, and to reach fans. An idea draws its subject
 * and its variant first, then reads the price from the same table entry that the tap will use, so
 * that take compares the cash with the right amount. Without a released song or album, the ideas
 * that need one give nothing. All of them are marked as done once, so a second tap may not be
 * charged.
 */
import { campaignPrice, ce3LaunchCatalogCampaign } from '../../src/career/evolution/catalog/campaign';
import { CAMPAIGNS, type CampaignId } from '../../src/career/evolution/catalog/campaigns.data';
import {
  AGAIN,
  ce3CreateRemaster,
  cvtCreateAnniversaryEdition,
} from '../../src/career/evolution/editions/again';
import {
  extendAlbum,
  extensionPrice,
  releaseAnotherVersion,
} from '../../src/career/evolution/editions/extended';
import {
  cvtFanCommunityAction,
  FAN_ACTIVITIES,
  type FanActivityId,
} from '../../src/career/evolution/fans/community';
import { cvtRegionalCampaign, REGIONAL_CAMPAIGN } from '../../src/career/evolution/fans/regional-campaign';
import { CE_COUNTRIES, CE_REGIONS } from '../../src/career/evolution/regions.data';
import { chance, pick } from '../../src/core/chance';
import { VERSIONS } from '../../src/music/editions/versions';
import { albumThatIsOut, type Ideas, songThatIsOut } from './choice';

/**
 * Keeps the literal key names, which Object.keys widens to string. The cast holds only while a
 * table has no keys beyond those in its type.
 */
const keysOf = <Key extends string>(table: Record<Key, unknown>) => Object.keys(table) as Key[];

export const withOldMusic: Ideas = {
  'bring an old song back': () => {
    const song = songThatIsOut();
    const kind: CampaignId = pick(keysOf(CAMPAIGNS))!;
    // The song may be missing while this closure is made. The non-null mark is sound because the
    // tap is only handed out behind the check for a song below.
    const tap = () => ce3LaunchCatalogCampaign(song!.id, kind);
    return song && { on: song.title, price: campaignPrice(kind), isOnce: true, tap };
  },
  'remaster an album': () => {
    const album = chance(0.3) && albumThatIsOut();
    const { price } = AGAIN.remaster;
    return album && { on: album.title, price, isOnce: true, tap: () => ce3CreateRemaster(album.id) };
  },
  'celebrate an album': () => {
    const album = albumThatIsOut();
    const { price } = AGAIN.anniversary;
    return (
      album && { on: album.title, price, isOnce: true, tap: () => cvtCreateAnniversaryEdition(album.id) }
    );
  },
  'extend an album': () => {
    const album = chance(0.3) && albumThatIsOut();
    const kind = pick(['deluxe', 'reissue'] as const);
    // The album is tested again because it can be false, when the roll fails, or undefined, when
    // no album is out.
    const tap = () => album && extendAlbum(kind, album.id);
    return album && { on: album.title, price: extensionPrice(kind), isOnce: true, tap };
  },
  'make one more version': () => {
    const song = chance(0.3) && songThatIsOut();
    const { type, price } = pick(VERSIONS)!;
    return song && { on: song.title, price, isOnce: true, tap: () => releaseAnotherVersion(song.id, type) };
  },
};

export const withFans: Ideas = {
  'do something for the fans': () => {
    const id: FanActivityId = pick(keysOf(FAN_ACTIVITIES))!;
    return { on: id, price: FAN_ACTIVITIES[id].price, isOnce: true, tap: () => cvtFanCommunityAction(id) };
  },
  'be heard in one part of the world': () => {
    // About three times in ten this is the id of a region, otherwise the code of a country. The
    // same function takes both, at the same price.
    const where = chance(0.3) ? pick(CE_REGIONS)!.id : pick(CE_COUNTRIES)!.code;
    return { on: where, price: REGIONAL_CAMPAIGN, isOnce: true, tap: () => cvtRegionalCampaign(where) };
  },
};
