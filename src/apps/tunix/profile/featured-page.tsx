import { PageHead } from '../pieces/page-head';

export const FeaturedPage = () => <PageHead title="Featured Selection" />;
