import type { LinkingOptions, NavigatorScreenParams, ParamListBase } from '@react-navigation/native';

type RootStackParams = {
  Dashboard: NavigatorScreenParams<ParamListBase>;
  MapLab: undefined;
  Gallery: object | undefined;
};

export const linkingConfig: LinkingOptions<RootStackParams> = {
  prefixes: ['tandrel://'],
  config: {
    screens: {
      Dashboard: {
        screens: {
          MapNavigator: { path: 'map', alias: ['explore', ''] },
          MyWaters: 'myWaters',
          Journal: 'journal',
          Saved: 'saved',
        },
      },
      MapLab: 'dev/map',
      Gallery: 'dev/gallery',
    },
  },
};
