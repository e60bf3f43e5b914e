// What scenes, and whoever plays them, need of the game's scripts. A level's class takes its frame from frames/ by itself.

// services
export { GameApp } from "./app/GameApp";
export type * from "./data/tables";
export * from "./frames/shared/LevelBase";
export { PlatformManager } from "./platform/PlatformManager";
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
export { MaskUtils } from "./utils/MaskUtils";
export { PointConvert } from "./utils/PointConvert";
export { TweenUtil } from "./utils/TweenUtil";
