import { earn } from '../../common/extra-incomes';
import { monthAndYear } from '../../core/calendar';
import { uniform, whole } from '../../core/chance';
import { CHART_DATA } from '../../core/chart-world';
import { count } from '../../core/numbers';
import { open, showToast, updateUI } from '../../core/page';
import type { Email } from '../../core/record/mail';
import { makeSong, type Song } from '../../core/record/song';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { getRandomLocalCover } from '../../data/pictures';
import { newTitles, worksOf } from '../../data/titles';
import { bookArtist } from './booked';

type Offer = Email<'feature_request'>;

/** How far above the offer an artist still pays. */
const PATIENCE = 1.5;

/** The player records a verse, for the offered money or for what they ask instead. Asking too much ends it. */
export const acceptDeal = {
  name: 'Accept Deal',
  give(mail: Offer, typed: string): void {
    const offer = count(mail.data?.offer);
    const price = askedPrice(typed) ?? offer;
    close(mail);
    updateUI();
    if (price > PATIENCE * offer) throw new Refusal('Deal Failed', 'They rejected your price.');

    earn('Features', { cash: price, bookedAs: 'Collab Fee', of: mail.sender });
    state.buzz += 15;
    state.songs.unshift(guestFeature(mail));
    open('collabSecured', { sender: mail.sender, picture: mail.data?.artistPic, price });
  },
};

export const declineDeal = {
  name: 'Decline',
  give(mail: Offer): void {
    close(mail);
    showToast('Declined', 'You passed on the offer.');
    updateUI();
  },
};

function close(mail: Offer): void {
  mail.actionTaken = true;
  bookArtist(mail.sender);
}

/** Whole dollars. What is no price counts as the offer. */
function askedPrice(typed: string): number | undefined {
  const price = Math.trunc(Number.parseFloat(typed));
  return price > 0 ? price : undefined;
}

/** The artist's song with the player on it. It is out at once; the next week counts its first streams. */
function guestFeature(mail: Offer): Song {
  const { sender, data } = mail;
  const opening = openingStreams(mail);
  return makeSong({
    title: `${newTitles('song', worksOf('song'), 0)()} (feat. ${state.name})`,
    artist: sender,
    mainArtist: sender,
    collabArtist: { name: sender },
    genre: state.genre,
    quality: whole(70, 89),
    coverArt: data?.artistPic || getRandomLocalCover(),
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

/** Some of the artist's fans listen, and more of the player's. */
function openingStreams({ sender, data }: Offer): number {
  const buzz = data?.artistBuzz || Math.floor(data?.offer ? data.offer / 5 : 500);
  const known = CHART_DATA.artists.find(({ name }) => name === sender)?.totalFans;
  const theirs = Math.max(buzz * 500, count(known));
  return Math.max(
    10_000,
    Math.floor(theirs * uniform(0.06, 0.14)) + Math.floor(state.fans * uniform(0.12, 0.22)),
  );
}
