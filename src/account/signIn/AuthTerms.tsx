import { showAlert } from '@libs/platform/dialogs/dialogs';
import { openInAppBrowser } from '@libs/platform/links/inAppBrowser';
import { captureException } from '@libs/platform/services/crashReports';
import { settings } from '@libs/settings';
import { Pressable, Text, View } from 'react-native';

import { useAuthRedesignTheme } from './AuthRedesignThemeContext';

const PageLink = ({ title, path }: { title: string; path: string }) => {
  const layout = useAuthRedesignTheme() ? 'AuthLayoutRedesign' : 'AuthLayout';
  const open = async () => {
    const url = settings.dataSources.website + path;
    if (await openInAppBrowser(url)) return;
    const error = new Error(`The browser did not open ${url}`);
    console.error(`[${layout}] Failed to open ${title}:`, error);
    captureException(error);
    void showAlert('Unable to open link', `Could not open ${title}. Please try again.`);
  };
  return (
    <Pressable accessibilityRole="link" hitSlop={8} onPress={open} className="active:opacity-70">
      <Text className="font-secondary text-13 text-text-neutral-02 underline">{title}</Text>
    </Pressable>
  );
};

export const AuthTerms = () => (
  <View className="items-center gap-1">
    <Text className="font-secondary text-13 text-text-neutral-03">By continuing, you agree to our</Text>
    <View className="flex-row gap-1">
      <PageLink title="Terms of Service" path="/terms-and-conditions" />
      <Text className="font-secondary text-13 text-text-neutral-03">and</Text>
      <PageLink title="Privacy Policy" path="/privacy-policy" />
    </View>
  </View>
);
