/**
 * What the store holds. Each slice names its own part:
 * `declare module './storeState' { interface StoreState { avatar: AvatarState } }`
 */
export interface StoreState {}
