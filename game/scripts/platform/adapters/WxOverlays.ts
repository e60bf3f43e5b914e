import { clock, engine } from "../../../../engine";
import type { OverlayOptions } from "../AdapterBase";
import type { Advert, HostStyle } from "../hosts/common";
import type { GameClubButton, WxHost, WxOverlay } from "../hosts/wx";
import { PlatformConfig } from "../PlatformConfig";
import { attempt, succeeds } from "../shared/attempt";
import { designUnits, hostStyle, screenOf } from "../shared/hostStyle";

const config = PlatformConfig.wx;

/** Milliseconds between the end of a custom advert and its removal. */
const REMOVAL_TIME = 1000;
/** The distance between two icons as a multiple of their size. */
const ICON_STEP = 1.5;
/** A game banner that is off its middle by less stays there. */
const TOLERANCE = 5;

/** What WeChat lays over the game beside the common adverts. Without a unit id nothing is asked for. */
export class WxOverlays {
	private grid: WxOverlay | undefined;
	private gameBanner: WxOverlay | undefined;
	private icons: Advert | undefined;
	private custom: WxOverlay | undefined;
	private club: GameClubButton | undefined;

	constructor(private readonly host: WxHost) {}

	/** Makes a grid of other games in the middle of the screen. */
	createGrid(): void {
		const { width, height } = engine.view;
		if (this.grid) return;
		if (!config.gridId) console.info("PlatformConfig.wx.gridId 为空。跳过创建格子广告");
		this.grid = this.make(config.gridId, "格子广告加载失败了", (adUnitId) =>
			this.host.createGridAd({
				adUnitId,
				adTheme: "black",
				adIntervals: 30,
				gridCount: 9,
				style: this.place(width / 2, height / 2, width / 2, height / 2),
			}),
		);
		this.grid?.onLoad?.(() => console.info("格子广告加载成功"));
	}

	showGrid(): void {
		this.show(this.grid, "格子广告show出错");
	}

	/** A strip of other games, below a top border or above a bottom one. */
	showGameBanner({ topBorder, bottomBorder = 0 }: OverlayOptions = {}): void {
		if (this.gameBanner) {
			console.info("gameBanner 已经存在了");
			return;
		}
		const banner = this.make(config.gameBannerId, "gameBanner onError", (adUnitId) =>
			this.host.createGameBanner({ adUnitId, adIntervals: 30, style: { left: 0, top: 0 } }),
		);
		this.gameBanner = banner;
		banner?.onLoad?.(() => {
			this.show(banner, "gameBanner show failed");
			banner.style.left = 0;
		});
		banner?.onResize?.(({ width, height }) => {
			console.info("gameBanner resize");
			const screen = screenOf(this.host);
			if (Math.abs(screen.screenWidth - (width + 2 * banner.style.left)) <= TOLERANCE) return;
			const border = (topBorder ?? bottomBorder) / designUnits(screen);
			banner.style.left = (screen.screenWidth - width) / 2;
			banner.style.top = screen.screenHeight - border - (topBorder === undefined ? height : 0);
		});
	}

	hideGameBanner(): void {
		this.gameBanner = remove(this.gameBanner);
	}

	/** A row of icons of other games. */
	showIcons({ size = 0, count = 0, leftBorder = 0, bottomBorder = 0 }: OverlayOptions = {}): void {
		if (this.icons) {
			console.info("gameIcon 已经显示了");
			return;
		}
		const screen = screenOf(this.host);
		const unit = designUnits(screen);
		const side = size / unit;
		const icon = (place: number) => ({
			appNameHidden: false,
			color: "#FFFFFFFF",
			size: side,
			borderColor: "#00000000",
			left: leftBorder / unit + ICON_STEP * place * side,
			top: screen.screenHeight - bottomBorder / unit - side,
		});
		const icons = this.make(config.gameIconId, "gameIcon error", (adUnitId) =>
			this.host.createGameIcon({ adUnitId, count, style: Array.from({ length: count }, (_, i) => icon(i)) }),
		);
		this.icons = icons;
		icons?.onLoad?.(() => this.show(icons, "gameIcon error"));
	}

	hideIcons(): void {
		this.icons = remove(this.icons);
	}

	/** The button of the game's club. */
	showGameClub({ center = { x: 0, y: 0 }, size = 0 }: OverlayOptions = {}): void {
		const style = this.place(center.x, center.y, size, size);
		console.info("showGameClub", style);
		this.club = attempt("the game club", () =>
			this.host.createGameClubButton({ type: "image", icon: "light", style }),
		);
		attempt("the game club", () => this.club?.show());
	}

	/** An advert whose look was made up on the host. */
	showCustom(options: OverlayOptions = {}): void {
		if (this.custom) {
			if (!this.custom.isShow?.()) this.show(this.custom, "customAd show err");
			return;
		}
		const { center = { x: 0, y: 0 }, width = 0, height = 0 } = options;
		const custom = this.make(config.customAd, "customAd onError", (adUnitId) =>
			this.host.createCustomAd({
				adUnitId,
				adIntervals: 60,
				style: this.place(center.x, center.y, width, height),
			}),
		);
		if (!custom) return;
		this.custom = custom;
		const end = () => {
			if (this.custom === custom) this.custom = undefined;
			clock.after(REMOVAL_TIME, () => remove(custom));
		};
		custom.onLoad?.(() => {
			if (options.showImmediately) this.show(custom, "customAd show err");
		});
		custom.onError?.(end);
		custom.onClose?.(() => {
			console.info("customAd onClose");
			end();
			options.onClose?.();
		});
	}

	hideCustom({ tryDestroy }: OverlayOptions = {}): void {
		const { custom } = this;
		if (tryDestroy) this.custom = remove(custom);
		else if (custom && custom.isShow?.() !== false) attempt("hiding an advert", () => custom.hide());
	}

	private place(x: number, y: number, width: number, height: number): HostStyle {
		return hostStyle(screenOf(this.host), x, y, width, height);
	}

	/** The console says `failed` when the host tells of an error, and `refused` when it doesn't show the advert. */
	private make<T extends Advert>(unit: string, failed: string, make: (unit: string) => T): T | undefined {
		const advert = unit ? attempt("an advert", () => make(unit)) : undefined;
		advert?.onError?.((error) => console.info(failed, error));
		return advert;
	}

	private async show(advert: Advert | undefined, refused: string): Promise<void> {
		if (advert && !(await succeeds(() => advert.show()))) console.info(refused);
	}
}

function remove(advert: Advert | undefined): undefined {
	if (advert) attempt("removing an advert", () => advert.destroy?.());
}
