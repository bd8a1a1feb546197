import type { Career } from '../../core/record/career';
import { state } from '../../core/state';
import { device } from '../../platform/device';
import { hasMark, markPage } from '../../platform/page-life';
import { isBehindAndroidBridge } from '../../platform/store/shells';
import { performanceProfile } from './profile';

type Size = Partial<Record<'songs' | 'projects' | 'posts' | 'videos' | 'awardHistory', number>>;

/** From any of these on there is much to draw. */
const LARGE: Size = { songs: 45, projects: 14, posts: 240, videos: 60, awardHistory: 80 };
/** Android's web view has less to spare. */
const LARGE_ON_ANDROID: Size = { songs: 30, projects: 10, posts: 160, videos: 36 };

/** The phone was too slow for everything the game can show. That holds until the game is closed. */
let isProvedSlow = false;

export function foundSlow(): void {
  isProvedSlow = true;
}

/** The phone has said that it is short of memory. That, too, holds until the game is closed. */
let isShortOfMemory = false;

export function spareMemory(): void {
  isShortOfMemory = true;
  applyPerfMode();
}

/** Puts the looks on the page that the career and the phone ask for. `performance.css` says what they are. */
export function applyPerfMode(): void {
  for (const [mark, isOn] of Object.entries(performanceMarks())) markPage(mark, isOn);
}

export function performanceMarks() {
  const profile = performanceProfile();
  const isLarge = isLargerThan(LARGE, state);
  const { memory, processors } = device();
  const isWeak = memory <= 4 || processors <= 4;
  return {
    'perf-mode': profile === 'speed' || (profile === 'auto' && (isLarge || isWeak || isProvedSlow)),
    // The Android app starts light, whatever the phone, unless the player wants everything.
    'perf-lite': isShortOfMemory || (isBehindAndroidBridge() && profile !== 'quality'),
    'large-career-mode': profile === 'auto' && isLarge,
    'android-large-career': hasMark('android-perf') && isLargerThan(LARGE_ON_ANDROID, state),
    'cvt-quality-mode': profile === 'quality',
  };
}

const isLargerThan = (size: Size, career: Career): boolean =>
  Object.entries(size).some(([list, length]) => career[list as keyof Size].length >= length);

/** Where drawing is slow, lists begin short. */
export const wantsShortLists = (): boolean =>
  isProvedSlow || hasMark('android-perf') || performanceProfile() === 'speed';
