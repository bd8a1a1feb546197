/*
 * Gives the test tools a list of moves a player could make in the cinema. Each idea looks at the
 * career as it is now and returns either nothing, when the move makes no sense, or what to tap
 * together with its price and subject. The tap runs later and calls the same functions as the
 * pages do, so the rules of the game still decide what comes of it.
 */
import { type Ideas, songThatIsOut } from '../../../testing/choice';
import { picture } from '../../../testing/picture';
import { chance, pick } from '../../core/chance';
import { state } from '../../core/state';
import {
  AWARDS_CAMPAIGN,
  cinemaAwardsCampaign,
  cinemaDevelopSequel,
  cinemaPremiere,
  cinemaPressTour,
  cinemaRerelease,
  PREMIERE,
  PRESS_TOUR,
  RERELEASE,
} from './after-release';
import { AUDITION, COACHING, performAudition, trainActing } from './audition';
import { attendFilmCeremony, CEREMONY, eligibleFilms } from './awards';
import { acceptCinemaContract, isOpen } from './contract';
import { submitVideoToNetwatch, videosToLicense } from './netwatch';
import { generateOffers } from './offers';
import { filmDraft, filmPrice, LEAST, newFilm, startAdvancedProduction } from './produce';
import { CIN_GENRES } from './roles.data';
import { maySequel } from './series';
import { cinemaLeaveProductionNow } from './shoot';

/**
 * Gives nothing while no film has been made, so callers check the result before using it.
 */
const anyFilm = () => pick(state.movies);

export const choices: Ideas = {
  'train acting': () => ({ price: COACHING, tap: trainActing }),
  'read for a role': () => {
    const offer = pick(generateOffers().filter(({ auditioned }) => !auditioned));
    // Built before it is known that there is an offer. It is handed out only together with one, so
    // the id is there when it runs.
    const tap = () => performAudition(offer!.id, songThatIsOut()?.id);
    return offer && { on: offer.title, price: AUDITION, isOnce: true, tap };
  },
  'sign for a film': () => {
    // Signing does nothing while a production is running, so no contract is suggested then.
    const offer = state.activeProduction ? undefined : generateOffers().find(isOpen);
    const pack = pick(['salary', 'balanced', 'backend'] as const);
    return offer && { on: offer.title, isOnce: true, tap: () => acceptCinemaContract(offer.id, pack) };
  },
  'produce a film': () => {
    const type = pick(['Film', 'Series'] as const);
    const logline = 'Two sisters inherit a lighthouse and a debt.';
    // Spends a fifth of the cash but never less than the smallest budget: 200,000 in cash gives
    // 40,000. A poor player gets a film that the price may rule out.
    const budget = Math.max(LEAST, Math.floor(state.cash / 5));
    const film = newFilm({
      title: 'The Long Light',
      type,
      logline,
      genre: pick(CIN_GENRES),
      budget,
      poster: picture(),
    });
    // Production reads the draft and takes no arguments, so the draft is filled in while the idea
    // is made, before the tap.
    filmDraft.set({ ...film, distribution: pick(['theatrical', 'hybrid', 'streaming'] as const) });
    return { on: film.title, price: filmPrice(film), isOnce: true, tap: startAdvancedProduction };
  },
  'leave a film': () =>
    chance(0.1) && state.activeProduction && { isOnce: true, tap: cinemaLeaveProductionNow },
  'walk the carpet of a film': () => {
    // A film that has had its premiere can be picked again, and the second visit then changes
    // nothing.
    const film = anyFilm();
    return film && { on: film.title, price: PREMIERE, isOnce: true, tap: () => cinemaPremiere(film.id) };
  },
  'talk about a film': () => {
    const film = anyFilm();
    return film && { on: film.title, price: PRESS_TOUR, isOnce: true, tap: () => cinemaPressTour(film.id) };
  },
  'campaign for a film': () => {
    // The film is picked first and checked for a campaign afterwards, so some looks yield no idea.
    const film = pick(eligibleFilms());
    const tap = () => cinemaAwardsCampaign(film!.id);
    return film && !film.awardsCampaign && { on: film.title, price: AWARDS_CAMPAIGN, isOnce: true, tap };
  },
  'release a film again': () => {
    const film = anyFilm();
    const tap = () => cinemaRerelease(film!.id);
    return film && !film.rereleased && { on: film.title, price: RERELEASE, isOnce: true, tap };
  },
  'plan a sequel': () => {
    // Filtered before the pick, so an idea comes up whenever some film may have a sequel.
    const film = pick(state.movies.filter(maySequel));
    return film && { on: film.title, tap: () => cinemaDevelopSequel(film.id) };
  },
  'go to the film awards': () =>
    eligibleFilms().length > 0 && { price: CEREMONY, isOnce: true, tap: attendFilmCeremony },
  'offer a video to Netwatch': () => {
    const video = pick(videosToLicense());
    return video && { on: video.title, isOnce: true, tap: () => submitVideoToNetwatch(video.id) };
  },
};
