import { showToast, updateUI } from '../../core/page';
import type { Career } from '../../core/record/career';
import { state } from '../../core/state';
import { device } from '../../platform/device';
import { hasMark, markPage } from '../../platform/page-life';
import { isBehindAndroidBridge } from '../../platform/store/shells';
import { isProfile, PROFILES, performanceProfile } from './profile';

type Size = Partial<Record<'songs' | 'projects' | 'posts' | 'videos' | 'awardHistory', number>>;

/** A career with this much of anything needs fewer effects. */
const LARGE: Size = { songs: 45, projects: 14, posts: 240, videos: 60, awardHistory: 80 };
/** Lower limits for Android's web view, which is slower. */
const LARGE_ON_ANDROID: Size = { songs: 30, projects: 10, posts: 160, videos: 36 };

/** Set after slow weeks, until the game is closed. */
let isProvedSlow = false;

export function foundSlow(): void {
  isProvedSlow = true;
}

/** Set when the phone has reported too little memory, until the game is closed. */
let isShortOfMemory = false;

export function spareMemory(): void {
  isShortOfMemory = true;
  applyPerfMode();
}

/** Sets the classes for the effects that suit the career and the phone. See `performance.css` for what they do. */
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
    // The Android app always starts with few effects, unless the player has chosen all of them.
    'perf-lite': isShortOfMemory || (isBehindAndroidBridge() && profile !== 'quality'),
    'large-career-mode': profile === 'auto' && isLarge,
    'android-large-career': hasMark('android-perf') && isLargerThan(LARGE_ON_ANDROID, state),
    'cvt-quality-mode': profile === 'quality',
  };
}

const isLargerThan = (size: Size, career: Career): boolean =>
  Object.entries(size).some(([list, length]) => career[list as keyof Size].length >= length);

/** True where drawing is slow: long lists then start with fewer rows. */
export const wantsShortLists = (): boolean => isProvedSlow || hasMark('android-perf');

/** Chooses between few effects and all of them, for the shells of the phone apps. */
export const togglePerformanceMode = (isOn: boolean): void =>
  setPerformanceProfile(isOn ? 'speed' : 'quality');

/** Stores how many effects the player wants. Any unknown value lets the game decide. */
export function setPerformanceProfile(wish: string): void {
  const profile = isProfile(wish) ? wish : 'auto';
  state.settings = {
    ...state.settings,
    performanceProfile: profile,
    _perfUserSet: profile !== 'auto',
    perfMode: profile === 'speed',
  };
  applyPerfMode();
  updateUI();
  const { name, answer } = PROFILES[profile];
  showToast(`Performance: ${name}`, answer, 'success');
}
