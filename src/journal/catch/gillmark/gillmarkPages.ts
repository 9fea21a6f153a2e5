import { settings } from '@libs/settings';

export const programmePage = `${settings.dataSources.website}/gillmark`;
export const featurePage = `${settings.dataSources.website}/features/gillmark`;
