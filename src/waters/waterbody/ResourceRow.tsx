import { openLink } from '@libs/platform/links/links';
import { cn } from '@libs/ui/cn';
import { ListItem } from '@libs/ui/sheets/list/drawerListKit';
import type { ReactNode } from 'react';
import { Pressable, Text, View } from 'react-native';

import { openWebsite } from '@/waters/model/links';
import { descriptionOf, hostOf, phoneNumbers, type Resource } from '@/waters/model/resources';

const Field = ({ label, children }: { label: string; children: ReactNode }) => (
  <View className="gap-0.5">
    <Text className="font-secondary-600 text-12 text-text-neutral-03 uppercase">{label}</Text>
    {children}
  </View>
);

const Value = ({ children }: { children: ReactNode }) => (
  <Text selectable className="font-secondary-500 text-15 text-text-neutral-01">
    {children}
  </Text>
);

interface LinkProps {
  label: string;
  onPress: () => void;
  children: string;
}

const LinkText = ({ label, onPress, children }: LinkProps) => (
  <Pressable
    accessibilityRole="link"
    accessibilityLabel={label}
    hitSlop={8}
    onPress={onPress}
    className="self-start py-1 active:opacity-70"
  >
    <Text className="font-secondary-600 text-15 text-text-brand-01 underline">{children}</Text>
  </Pressable>
);

interface Props {
  resource: Resource;
  onDial?: () => void;
  onVisit?: () => void;
  className?: string;
  /** A last row. */
  children?: ReactNode;
}

/** Somebody who offers something for a water, with every way to reach them. */
export const ResourceRow = ({ resource, onDial, onVisit, className, children }: Props) => {
  const { name, address, url } = resource;
  const description = descriptionOf(resource);
  const phones = phoneNumbers(resource.phone);
  return (
    <View className={cn('gap-3 p-3', className)}>
      {!!name && (
        <Field label="Name">
          <ListItem.Label>{name}</ListItem.Label>
        </Field>
      )}
      {!!description && (
        <Field label="Description">
          <Value>{description}</Value>
        </Field>
      )}
      {!!address && (
        <Field label="Address">
          <Value>{address}</Value>
        </Field>
      )}
      {phones.length > 0 && (
        <Field label={phones.length > 1 ? 'Phone Numbers' : 'Phone'}>
          <View className="flex-row flex-wrap gap-x-4">
            {phones.map((phone) => (
              <LinkText
                key={phone}
                label={`Call ${phone}`}
                onPress={() => {
                  void openLink(`tel:${phone}`);
                  onDial?.();
                }}
              >
                {phone}
              </LinkText>
            ))}
          </View>
        </Field>
      )}
      {!!url && (
        <Field label="Website">
          <LinkText
            label={`Visit website ${hostOf(url)}`}
            onPress={() => {
              void openWebsite(url);
              onVisit?.();
            }}
          >
            {hostOf(url)}
          </LinkText>
        </Field>
      )}
      {children}
    </View>
  );
};
