export * from "./ballLevels";
export * from "./liquidLevels";
