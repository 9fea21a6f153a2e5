export { addingToMyWaters } from './addingToMyWaters';
export { EditConditionsScreen } from './edit/EditConditionsScreen';
export { EditMyWatersScreen } from './edit/EditMyWatersScreen';
export { MyWatersTabWrapper } from './MyWatersTabWrapper';
