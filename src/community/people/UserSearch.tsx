import { navigateToProfile, profileLinkOf } from '@libs/common/app/navigateToProfile';
import { paddlerName } from '@libs/common/format/texts';
import type { PaddlerFragment } from '@libs/data-access/generated/graphql';
import { CircleButton } from '@libs/ui/buttons/CircleButton';
import { Spinner } from '@libs/ui/display/Spinner';
import { FontAwesome } from '@libs/ui/icons';
import { SearchField } from '@libs/ui/inputs/SearchField';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';

import { Card } from '@/community/shared/Card';
import { PersonRow } from '@/community/shared/PersonRow';
import { Paragraph } from '@/community/shared/texts';

import { Nobody } from './Nobody';
import { usePeopleSearch } from './usePeopleSearch';

/** Somebody whom a search has found. */
export const FoundPerson = ({
  person,
  size,
  onPress,
}: {
  person: PaddlerFragment;
  size?: number;
  onPress: () => void;
}) => (
  <PersonRow
    person={person}
    size={size}
    caption={person.homeRegion}
    accessibilityLabel={`View ${paddlerName(person)}'s profile`}
    onPress={onPress}
  >
    <FontAwesome name="chevron-right" size={14} className="text-icon-neutral-03" />
  </PersonRow>
);

const OpenSearch = ({ onClose }: { onClose: () => void }) => {
  const navigation = useNavigation();
  const [text, setText] = useState('');
  const { people, isSearching, hasNobody, query } = usePeopleSearch(text, 10);
  const open = (person: PaddlerFragment) => {
    onClose();
    navigateToProfile(navigation, profileLinkOf(person), 'user_search');
  };
  return (
    <View className="w-full gap-1">
      <SearchField
        placeholder="Search paddlers by name..."
        accessibilityLabel="User search input"
        focusAfter={100}
        value={text}
        onChangeText={setText}
      >
        {isSearching && <Spinner label="Searching" />}
        <CircleButton icon="xmark" accessibilityLabel="Close search" onPress={onClose} />
      </SearchField>
      {people.map((person) => (
        <FoundPerson key={person.uuid} person={person} size={36} onPress={() => open(person)} />
      ))}
      {hasNobody && !isSearching && <Nobody query={query} text="No results found" />}
    </View>
  );
};

/** A bar that opens in place to find somebody's profile. No screen shows it: they have `PaddlersNearYou`. */
export const UserSearch = ({
  autoExpand = false,
  onClose,
}: {
  autoExpand?: boolean;
  onClose?: () => void;
}) => {
  const [isExpanded, setExpanded] = useState(autoExpand);
  const collapse = () => {
    setExpanded(false);
    onClose?.();
  };
  if (isExpanded) return <OpenSearch onClose={collapse} />;
  return (
    <Card
      accessibilityLabel="Search for users"
      onPress={() => setExpanded(true)}
      className="h-11 w-full flex-row items-center rounded-full bg-background-neutral-02 px-4"
    >
      <FontAwesome name="magnifying-glass" size={14} className="text-icon-neutral-03" />
      <Paragraph className="text-16 text-text-neutral-03">Search paddlers...</Paragraph>
    </Card>
  );
};
