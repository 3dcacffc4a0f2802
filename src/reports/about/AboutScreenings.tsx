import { ContentPage } from '@/reports/about/ContentPage';
import { secWiseData } from '@/reports/about/secWiseData';
import { swycScientificContent } from '@/reports/about/swycScientificContent';

export const AboutSWYC = () => <ContentPage sections={swycScientificContent} />;

export const AboutMCHAT = () => <ContentPage sections={secWiseData} />;
