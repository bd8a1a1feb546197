import { keepInCareer } from '../../core/keep-in-career';
import { orZero, within } from '../../core/numbers';
import { filler } from '../../core/record/fill';
import type { Distribution, Film, RoleType } from '../../core/record/film';
import { byId } from '../../core/record/list-pictures';
import { state } from '../../core/state';
import { isRecord, type JsonRecord } from '../../platform/store/json';

/** A role that a studio offers this week. */
export interface CastingOffer {
  id: string;
  title: string;
  genre: string;
  roleType: RoleType;
  roleName: string;
  section: string;
  type: 'Film' | 'Series';
  season: number | null;
  character: string;
  studio: string;
  director: string;
  budget: number;
  scriptQuality: number;
  directorQuality: number;
  requiredSkill: number;
  weeks: number;
  baseSalary: number;
  distribution: Distribution;
  poster: string;
  sequelOf: string | null;
  franchiseId: string | null;
  sequelNumber?: number;
  synopsis: string;
  auditioned: boolean;
  result: 'offer' | 'rejected' | null;
  soundtrackSongId?: string | number | null;
  /** The contract is signed, so it can't be signed again. */
  isSigned?: true;
}

/** A signed contract, or one that the player has left. */
interface Contract {
  id: string;
  title: string;
  week: number;
  salary?: number;
  backendPercent?: number;
  billing?: string;
  sequelOption?: boolean;
  status?: 'exited';
}

/** A series of films. Only hits are counted. */
interface Franchise {
  id: string;
  name: string;
  entries: number;
  lastMovieId: string;
}

/** The film that the player's next own production continues. */
interface PendingSequel {
  sourceMovieId: string;
  franchiseId: string;
  title: string;
  genre: string;
  sequelNumber: number;
}

interface CinemaCareer {
  version: number;
  actingXP: number;
  /** From 0 to 100. */
  reputation: number;
  offers: CastingOffer[];
  /** The week for which the offers were made. */
  lastOfferWeek?: number;
  auditionHistory: { id: string; title: string; result: 'offer' | 'rejected'; week: number }[];
  contracts: Contract[];
  awards: { movieId: string; title: string; won: boolean; week: number }[];
  pressHistory: { type: 'Premiere' | 'Press Tour'; movieId: string; week: number }[];
  /** How well directors and studios know the player, from 0 to 100. */
  relationships: { directors: Record<string, number>; studios: Record<string, number> };
  franchises: Record<string, Franchise>;
  pendingSequel?: PendingSequel | null;
  /** The film that has just come out. The player hears how it went after the week's review. */
  newFilm?: Film['id'];
}

/** Something to watch on Netwatch. */
export interface NetwatchTitle {
  id: string | number;
  title: string;
  /** "Film", "Series", or "Music Special" for a licensed video. */
  type: string;
  genre?: string;
  cover: string | null;
  quality: number;
  /** The player's part of what it makes, in percent. */
  profitShare: number;
  totalViews: number;
  /** What the player got for it last week. */
  weeklyRevenue: number;
  releasedWeek: number;
  movieId?: string;
}

interface CinemaFields {
  /** From 1 to 100. */
  actingSkill: number;
  /** Finds roles for the artist, and keeps `cut` percent of what they pay. */
  agent: { name: string; patience: number; cut: number };
  cinemaCareer: CinemaCareer;
  netwatchLibrary: NetwatchTitle[];
}

declare module '../../core/record/career' {
  interface Career extends CinemaFields {}
}

const about = { movieId: '', week: 0 };
const UNTRAINED = 10;

keepInCareer<CinemaFields>(
  {
    netwatchLibrary: {
      least: {
        title: '',
        type: 'Film',
        quality: 60,
        profitShare: 50,
        totalViews: 0,
        weeklyRevenue: 0,
        releasedWeek: 0,
      },
      pictures: [{ from: ['cover'], to: ['cover'], keyOf: byId('netwatch') }],
    },
    'cinemaCareer.offers': {
      least: {
        id: '',
        title: 'Untitled',
        genre: 'Drama',
        roleName: 'Supporting',
        budget: 0,
        weeks: 1,
        baseSalary: 0,
      },
      leadsToSongs: { soundtrackSongId: [] },
    },
    'cinemaCareer.auditionHistory': { least: { id: '', title: '', week: 0 }, most: 100 },
    'cinemaCareer.contracts': { least: { id: '', title: '', week: 0 } },
    'cinemaCareer.awards': { least: { ...about, title: '', won: false } },
    'cinemaCareer.pressHistory': { least: about },
  },
  () => ({
    actingSkill: UNTRAINED,
    agent: { name: 'Mara Castellan', patience: 100, cut: 15 },
    cinemaCareer: newCinemaCareer(),
  }),
);

function newCinemaCareer(): CinemaCareer {
  return {
    version: 2,
    actingXP: 0,
    reputation: 0,
    offers: [],
    auditionHistory: [],
    contracts: [],
    awards: [],
    pressHistory: [],
    relationships: { directors: {}, studios: {} },
    franchises: {},
  };
}

/** Completes what older versions have stored about films. Runs when a career is read. */
export function ensureCinema(): CinemaCareer {
  const stored: unknown = state.cinemaCareer;
  if (!isRecord(stored)) state.cinemaCareer = newCinemaCareer();
  const cinema = state.cinemaCareer;
  filler(newCinemaCareer())(cinema as unknown as JsonRecord);
  cinema.version = 2;
  const { directors, studios } = cinema.relationships;
  for (const known of [directors, studios]) {
    for (const name of Object.keys(known)) known[name] = within(0, orZero(known[name]), 100);
  }
  const skill: unknown = state.actingSkill;
  state.actingSkill = within(1, skill && !Number.isNaN(skill) ? orZero(skill) : UNTRAINED, 100);
  state.movies.forEach(completeFilm);
  completeProduction();
  return cinema;
}

function completeFilm(film: Partial<Film>, place: number): void {
  const { isHit, role = '', isOwnProduction } = film;
  const scored = (score: unknown, hit: number, miss: number) =>
    within(1, orZero(score) || (isHit ? hit : miss), 100);
  film.id ||= `legacy-film-${place}-${film.year || 0}`;
  film.criticScore = scored(film.criticScore, 76, 58);
  film.audienceScore = scored(film.audienceScore, 81, 61);
  film.roleType ||= /lead/i.test(role) ? 'lead' : 'supporting';
  film.distribution ||= isOwnProduction ? 'hybrid' : 'theatrical';
}

/** What older versions were filming has fewer fields, and some have other names. */
function completeProduction(): void {
  const shoot = state.activeProduction as JsonRecord | null;
  if (!isRecord(shoot)) {
    state.activeProduction = null;
    return;
  }
  const { salary, pay, productionQuality, productionValue, cover, poster, roleName, role } = shoot;
  const isOwn = shoot.isOwnProduction === true;
  Object.assign(shoot, {
    cover: cover ?? poster,
    poster: poster ?? cover,
    salary: orZero(salary ?? pay),
    productionQuality: productionQuality ?? productionValue,
    role: role ?? roleName ?? (isOwn ? 'Producer / Lead' : 'Supporting'),
    roleType: shoot.roleType ?? (isOwn ? 'lead' : 'supporting'),
    distribution: shoot.distribution ?? 'theatrical',
    type: shoot.type ?? 'Film',
  });
  filler({
    productionId: 'prod',
    title: 'Untitled',
    cover: '',
    poster: '',
    genre: 'Drama',
    studio: 'Independent',
    director: state.name,
    billing: 'Standard',
    sequelOption: false,
    isOwnProduction: false,
    ...{ budget: 0, scriptQuality: 0, directorQuality: 0, backend: 0 },
    ...{ weeks: 1, weeksDone: 0, startedWeek: state.week },
  })(shoot);
}
