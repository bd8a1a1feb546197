export { ArtistView } from './artist-view';
export { CommissionCard } from './commission-card';
export { DecisionCard } from './decision-card';
export { DepartmentView } from './department-view';
export { Headquarters } from './headquarters';
export { ReviewCard } from './review-card';
export { ShortlistView } from './shortlist-view';
export { LabelArtistPage, LabelProfile, LabelReleasePage, SoundifyHome } from './soundify-pages';
