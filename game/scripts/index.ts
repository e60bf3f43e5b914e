// What levels and scenes need of the game's scripts.

// services
export * from "./app/AppConst";
export { GameApp } from "./app/GameApp";
export * from "./data/records";
export type * from "./data/tables";
// frames of levels
export * from "./frames/find/FindCollectFrame";
export * from "./frames/find/FindSpotFrame";
export * from "./frames/find/PropStrip";
export * from "./frames/find/TouchMapFrame";
export * from "./frames/shared/LevelBase";
export { PlatformConfig } from "./platform/PlatformConfig";
export { PlatformJudge } from "./platform/PlatformJudge";
export { PlatformManager } from "./platform/PlatformManager";
export { SDKManager } from "./platform/SDKManager";
export type { layer } from "./screens/layer";
export { settings } from "./settings";
// components that scenes are wired of
export * from "./toolkit/BaseCallBack";
export * from "./toolkit/Collision";
export * from "./toolkit/drags";
export * from "./toolkit/playSteps";
export * from "./toolkit/SpeechBubble";
export * from "./toolkit/steps";
export * from "./toolkit/swipes";
export * from "./toolkit/TriggerManager";
export * from "./toolkit/Triggers";
export * from "./toolkit/taps";
export * from "./toolkit/touchLike";
// helpers
export { ArrayUtil } from "./utils/ArrayUtil";
export { DictionaryUtil } from "./utils/DictionaryUtil";
export { MaskUtils } from "./utils/MaskUtils";
export { MathUtil } from "./utils/MathUtil";
export { ObjectUtil } from "./utils/ObjectUtil";
export { PointConvert } from "./utils/PointConvert";
export { StringUtil } from "./utils/StringUtil";
export { TimeUtils } from "./utils/TimeUtils";
export { type Direction, Tools } from "./utils/Tools";
export { TweenUtil } from "./utils/TweenUtil";
