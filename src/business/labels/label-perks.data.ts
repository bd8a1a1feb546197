/** What each label promises, by its id. Nothing in the game depends on it. */
export const LABEL_PERKS: Readonly<Record<string, string>> = {
  universal_empire:
    'Global distribution in 120 countries. Automatic playlist placement on all major platforms.',
  sony_titan: 'Film and TV sync licensing team. Award campaign funding included.',
  olympus: 'Pop radio plugging team and music video budget included in every album cycle.',
  defiant: 'Street marketing team and feature access to label roster at 50% discount.',
  pulse_major: 'Festival booking team. Guaranteed slot at two major festivals per album cycle.',
  interscope_alt: 'Legacy artist endorsement. Your releases are co-signed by label veterans in press.',
  neon: 'Free professional music video production for every single released.',
  nashville: '30 percent touring revenue bonus from label-booked venue partnerships.',
  rhythm: 'Global urban reach. 15 percent stream bonus in Latin America, Africa, and UK.',
  kpop_wave: 'Asian market distribution. Automatic fanbase network in South Korea and Japan.',
  latin_heat: 'Direct pipeline to Latin Gramophone campaigns and Spanish language radio.',
  gospel_crown: 'Church circuit touring network and praise radio guaranteed placement.',
  midnight_cult: 'High fan loyalty multiplier. Cult fanbase grows 20 percent faster under this label.',
  apex_global: 'Marketing costs reduced by 25 percent on all promotional campaigns.',
  drillmatic: 'Street buzz multiplier. Buzz grows 30 percent faster while signed.',
  soul_keeper: 'VodUvozir review score boosted by 10 points for all releases under this label.',
  afro_empire:
    'African and diaspora market reach. Streams from Nigeria, Ghana, and South Africa boosted 40 percent.',
  predator_records: 'Huge upfront advance with very unfavorable long-term terms. Masters always surrendered.',
  basement: 'Full creative control. No A&R approval required on any release.',
  local_wave: 'City-level promotion and local radio access. Good stepping stone for beginners.',
};
