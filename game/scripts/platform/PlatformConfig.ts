import { settings } from "../settings";

/** The build's settings for the host platforms. */
export const PlatformConfig = {
	/** On: the base adapter serves on every platform, and no catalogue list is loaded at the start. */
	isDebug: settings.isDebug,
	...settings.platform,
};
