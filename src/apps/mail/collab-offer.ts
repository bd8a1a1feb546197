import { receive } from '../../common/price';
import { monthAndYear } from '../../core/calendar';
import { uniform, whole } from '../../core/chance';
import { CHART_DATA } from '../../core/chart-world';
import { count } from '../../core/numbers';
import { open, showToast, updateUI } from '../../core/page';
import type { Email } from '../../core/record/mail';
import { makeSong, type Song } from '../../core/record/song';
import { Refusal, refuseUnread } from '../../core/refusal';
import { state } from '../../core/state';
import { getRandomLocalPFP } from '../../data/pictures';
import { pairOfWords } from '../../data/titles';

type Offer = Email<'feature_request'>;

/** The highest price that an artist accepts, as a multiple of their offer. */
const PATIENCE = 1.5;

/**
 * The player records a verse for the offered money, or for the amount that they ask. If they ask too much, the artist
 * withdraws.
 */
export const acceptDeal = {
  name: 'Accept Deal',
  give(mail: Offer, typed: string): void {
    const offer = count(mail.data?.offer);
    const price = askedPrice(typed) ?? offer;
    refuseUnread();
    mail.actionTaken = true;
    updateUI();
    if (price > PATIENCE * offer) throw new Refusal('Deal Failed', 'They rejected your price.');

    receive({ cash: price, bookedAs: 'Collab Fee', of: mail.sender });
    state.buzz += 15;
    state.songs.unshift(guestFeature(mail));
    open('collabSecured', { sender: mail.sender, picture: mail.data?.artistPic, price });
  },
};

export const declineDeal = {
  name: 'Decline',
  give(mail: Offer): void {
    mail.actionTaken = true;
    showToast('Declined', 'You passed on the offer.');
    updateUI();
  },
};

/** The price in whole dollars. Undefined if the text isn't a price; then the offer counts. */
function askedPrice(typed: string): number | undefined {
  const price = Math.trunc(Number.parseFloat(typed));
  return price > 0 ? price : undefined;
}

/** The artist's song with the player as a guest. It is released at once and gets its first streams next week. */
function guestFeature(mail: Offer): Song {
  const { sender, data } = mail;
  const opening = openingStreams(mail);
  return makeSong({
    title: `${pairOfWords()} (feat. ${state.name})`,
    artist: sender,
    mainArtist: sender,
    collabArtist: { name: sender },
    genre: state.genre,
    quality: whole(70, 89),
    coverArt: data?.artistPic || getRandomLocalPFP(),
    status: 'released',
    releasedWeek: state.week,
    releaseYear: state.date.getFullYear(),
    releaseDate: monthAndYear(state.date),
    pendingDebut: true,
    debutStreams: opening,
    _featureWeeklyFloor: opening,
    artistFansAtRelease: state.fans,
    isFeature: true,
    guestFeature: true,
  });
}

/** Some of the artist's fans listen, and a larger share of the player's. */
function openingStreams({ sender, data }: Offer): number {
  const buzz = data?.artistBuzz || Math.floor((data?.offer || 500) / 5);
  const known = CHART_DATA.artists.find(({ name }) => name === sender)?.totalFans;
  const theirs = Math.max(buzz * 500, count(known));
  return Math.max(
    10_000,
    Math.floor(theirs * uniform(0.06, 0.14)) + Math.floor(state.fans * uniform(0.12, 0.22)),
  );
}
