import type { BannerOptions, NativeAdvert, NativeRequest, Outcome } from "../AdapterBase";
import { HostAdapter } from "../HostAdapter";
import { qg } from "../hosts/qg";
import type { NativeAdverts } from "../shared/NativeAdvert";
import { hasNativeBanner, hideNativeBanner, showNativeBanner } from "../shared/nativeBanner";
import { offerShortcut } from "../shared/shortcut";

/** What the quick games of vivo and OPPO share: native adverts in two places, and the desktop icon. */
export abstract class QuickGameAdapter extends HostAdapter {
	protected readonly host = qg();
	protected abstract readonly natives: Readonly<Record<"banner" | "interstitial", NativeAdverts>>;

	protected abstract nativesAt(pos?: string): NativeAdverts;

	override getNativeAdInfo(request?: NativeRequest): NativeAdvert | null {
		return this.nativesAt(request?.pos).take();
	}
	override tryLoadNativeAdInfo(request?: NativeRequest): void {
		this.nativesAt(request?.pos).refill();
	}

	/** A native banner comes first where it is asked for, and the scene has a place for it; or else the host's own is shown. */
	override showBanner(options?: BannerOptions): void {
		if (options?.type === "native") {
			const advert = hasNativeBanner() && this.getNativeAdInfo({ pos: "banner" });
			if (advert) {
				showNativeBanner(advert);
				return;
			}
			console.info("native 没有填充。所以尝试再次填充");
			this.tryLoadNativeAdInfo({ pos: "banner" });
		}
		super.showBanner(options);
	}
	override hideBanner(options?: BannerOptions): void {
		if (hasNativeBanner()) {
			hideNativeBanner(options?.tryDestroy);
			this.tryLoadNativeAdInfo({ pos: "banner" });
		}
		super.hideBanner(options);
	}

	override tryShortcutIndesktop(done?: Outcome): void {
		const { host } = this;
		offerShortcut(
			{
				isThere: (options) => host.hasShortcutInstalled(options),
				install: ({ success, fail }) =>
					host.installShortcut({
						success,
						fail: () => {
							console.info("installShortcut fail");
							fail?.();
						},
					}),
			},
			{ there: "桌面图标已经存在了", refused: "创建图标失败了" },
			done,
		);
	}

	override hadShareAbility(): boolean {
		return false;
	}
}
