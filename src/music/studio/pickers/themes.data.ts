/*
 * Holds the themes a song can have, grouped by category, and the look of their cards. The picker
 * lists a group from THEME_CATEGORIES and asks getThemeVisuals for each theme's icon and colours.
 * The two tables are joined by the exact name of the theme, so a renamed theme must be changed in
 * both or it loses its own look.
 */
import { names } from '../../../data/names';

/** All themes of songs. "Dreamy" is in two groups but is one theme. */
export const THEME_CATEGORIES = {
  Mood: names`
    Happy, Sad, Angry, Chill, Energetic, Dark, Romantic, Melancholic, Hopeful, Confident, Anxious, Peaceful,
    Sensual, Empowered, Rebellious, Vulnerable, Playful, Mysterious, Bittersweet, Uplifting, Lonely, Determined,
    Jealous, Grateful, Fearless, Reflective, Celebratory, Desperate, Dreamy, Haunting, Warm, Cold, Tender, Chaotic`,
  Topic: names`Love, Heartbreak, Money, Party, Politics, Flexing, Struggle, Success`,
  Vibe: names`Nostalgic, Futuristic, Dreamy, Gritty, Psychedelic, Minimalist, Epic, Lo-Fi`,
};

export type ThemeCategory = keyof typeof THEME_CATEGORIES;

interface ThemeLook {
  icon: string;
  colours: readonly [from: string, to: string];
  /** The background is so bright that it needs dark text. */
  isLight?: boolean;
}

const look = (icon: string, from: string, to: string, isLight?: boolean): ThemeLook => ({
  icon,
  colours: [from, to],
  isLight,
});

/**
 * Covers each Topic and Vibe, but among the moods just the first eight and Dreamy. The others,
 * such as Hopeful or Warm, get OTHER_LOOK.
 */
const LOOKS: Record<string, ThemeLook> = {
  Happy: look('face-smile', '#f59e0b', '#c2410c'),
  Sad: look('face-sad-tear', '#3b6ea8', '#1c2f5c'),
  Angry: look('fire', '#ef4444', '#7f1d1d'),
  Chill: look('snowflake', '#22a7c9', '#1d4f80'),
  Energetic: look('bolt', '#f97316', '#be185d'),
  Dark: look('moon', '#3f3f55', '#14141f'),
  Romantic: look('heart', '#f472b6', '#9d174d'),
  Melancholic: look('cloud-rain', '#64748b', '#293548'),
  Love: look('heart', '#f43f5e', '#9f1239'),
  Heartbreak: look('heart-crack', '#a2456f', '#4a1d3f'),
  Money: look('money-bill-wave', '#16a34a', '#14532d'),
  Party: look('champagne-glasses', '#d946ef', '#6d28d9'),
  Politics: look('landmark', '#7c8596', '#374151'),
  Flexing: look('gem', '#0ea5e9', '#4338ca'),
  Struggle: look('hand-fist', '#b45309', '#451a03'),
  Success: look('trophy', '#ca8a04', '#713f12'),
  Nostalgic: look('clock-rotate-left', '#c08457', '#6b3a22'),
  Futuristic: look('robot', '#06b6d4', '#5b21b6'),
  Dreamy: look('cloud', '#a78bfa', '#6366a8'),
  Gritty: look('road', '#78716c', '#292524'),
  Psychedelic: look('eye', '#e11d9c', '#0f8b8d'),
  Minimalist: look('minus', '#f8fafc', '#cbd5e1', true),
  Epic: look('mountain', '#dc6b2f', '#4c1d95'),
  'Lo-Fi': look('mug-saucer', '#f5e6d0', '#d9b99b', true),
};

const OTHER_LOOK = look('music', '#3b82f6', '#7e22ce');

/**
 * hasOwn ignores what every object inherits: a theme called "constructor" gets OTHER_LOOK, where a
 * plain lookup would return a function. The match is case-sensitive, so "lo-fi" isn't "Lo-Fi".
 */
export const getThemeVisuals = (theme: string): ThemeLook =>
  Object.hasOwn(LOOKS, theme) ? LOOKS[theme]! : OTHER_LOOK;
