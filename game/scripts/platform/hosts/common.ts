import { type HostName, hostObject } from "../hostObject";

/** Place and size on the screen in the host's units, from the top left corner. */
export interface HostStyle {
	left: number;
	top: number;
	width: number;
	height: number;
}

export interface SystemInfo {
	screenWidth: number;
	screenHeight: number;
}

/** A host promises that a call comes off, as a video that begins; or it says nothing, and tells `onError` of a failure. */
type Promised = Promise<unknown> | undefined;

export interface Advert {
	show(): Promised;
	onLoad?(fn: (result?: { adList?: unknown[] }) => void): void;
	onError?(fn: (error: unknown) => void): void;
	destroy?(): void;
}

/** What the host tells when a video closes; some hosts say nothing. */
export interface CloseResult {
	isEnded?: boolean;
}

export interface VideoAdvert extends Advert {
	/** WeChat's takes what its statistics are to tell apart. */
	show(fields?: { branchId?: unknown; branchDim?: unknown }): Promised;
	load(): Promised;
	onClose(fn: (result?: CloseResult) => void): void;
}

export interface Size {
	width: number;
	height: number;
}

export interface BannerAdvert extends Advert {
	/** Some hosts add the size that the banner really takes. */
	style: HostStyle & { realWidth?: number; realHeight?: number };
	hide(): void;
	onResize?(fn: (size?: Size) => void): void;
	onSize?(fn: (size?: Size) => void): void;
	/** The player has closed the banner. */
	onClose?(fn: () => void): void;
}

export interface InterstitialAdvert extends Advert {
	load?(): Promised;
	onClose?(fn: () => void): void;
}

/** An advert that the game draws itself, from the entries that a load brings. */
export interface NativeAdvertSource {
	/** Those that are left: the game writes them here. */
	adList?: unknown[];
	load(): Promised;
	onLoad(fn: (result?: { adList?: unknown[] }) => void): void;
	onError?(fn: (error: unknown) => void): void;
}

/** A host's own call for what it offers; the answer comes later. */
export interface Asked<Answer = void> {
	success?: (answer: Answer) => void;
	fail?: (error?: { errNo?: number }) => void;
}

export interface RequestOptions extends Asked<{ data: unknown; statusCode?: number }> {
	url: string;
	method: "GET" | "POST";
	header: Record<string, string>;
	dataType?: "json";
	data?: Record<string, string>;
	/** In milliseconds; without it the host sets its own. */
	timeout?: number;
}

export interface UpdateManager {
	onCheckForUpdate?(fn: (result?: { hasUpdate?: boolean }) => void): void;
	onUpdateReady(fn: () => void): void;
	onUpdateFailed?(fn: () => void): void;
	applyUpdate(): void;
}

/** Which advert is made, how often it changes, and where it lies. */
export interface AdvertUnit {
	adUnitId: string;
	adIntervals?: number;
	style?: Partial<HostStyle>;
}

/** A host that knows its players. */
export interface AccountHost {
	getSystemInfoSync(): SystemInfo;
	request(options: RequestOptions): void;
	getUpdateManager(): UpdateManager;
	showModal(options: { title: string; content: string } & Asked<{ confirm?: boolean }>): unknown;
	/** Installed by the host build; kind 0 is a login, 1 a watched video. */
	uploadUserEvent?(openId: string, kind: 0 | 1, gameId: number): void;
	/** Installed by the game on WeChat and Douyin. */
	selfReportAnalytics?(event: string, data: Record<string, string>): void;
}

/** The way to a host's object; a call on an absent one fails like any call that the host lacks. */
export function hostAccess<Host extends object>(name: HostName): () => Host {
	return () => hostObject<Host>(name) ?? ({} as Host);
}
