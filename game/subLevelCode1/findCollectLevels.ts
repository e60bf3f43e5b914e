import { audio, type Clip, type Node } from "../../engine";
import { FindCollectFrame } from "../scripts/frames/find/FindCollectFrame";
import { swipe, type Touchable, tap } from "../scripts/frames/shared/touchables";

/** The cupboard opens, and something lies behind the bicycle. */
export class Level1016 extends FindCollectFrame {
	protected override iconPath = "props/1016_";

	protected override reveals() {
		return [tap("guizi", () => this.openWardrobe()), swipe("zxc", "right", () => this.pushBicycle())];
	}

	private openWardrobe(): void {
		this.show("guizi", false);
		this.show("3");
		this.show("gzk");
	}

	private pushBicycle(): void {
		this.blackDict.set("zxc", true);
		this.show("12");
		const bicycle = this.nodeDict.get("zxc");
		if (bicycle) bicycle.x += 200;
	}
}

/** A swipe up lifts the lid from the third thing, and the cat wakes up. */
export class Level1017 extends FindCollectFrame {
	protected override iconPath = "props/1017_p";

	protected override reveals() {
		return [swipe("3_1", "up", () => this.liftLid())];
	}

	private liftLid(): void {
		this.blackDict.set("3_1", true);
		this.show("3_2", false);
		this.show("3");
		const lid = this.nodeDict.get("3_1");
		if (lid) lid.y += 100;
		this.setAni("idle", "idle2", true);
	}
}

/** A swipe to the left opens what hides the twelfth thing. */
export class Level1018 extends FindCollectFrame {
	protected override iconPath = "props/1018_p";

	protected override reveals(): Touchable[] {
		return [swipe("12_2", "left", () => this.bringOut())];
	}

	protected bringOut(): void {
		this.blackDict.set("12_2", true);
		this.show("12");
		this.show("12_1");
	}
}

/** A tap opens what hides the twelfth thing, and the second thing makes itself heard. */
export class Level1019 extends Level1018 {
	protected override iconPath = "props/1019_";
	/** Sounds whatever the player's switches say. */
	audio_2: Clip | null = null;

	protected override reveals(): Touchable[] {
		return [tap("12_2", () => this.bringOut())];
	}

	protected override onSpotPressed(spot: Node): void {
		if (spot.name === "an2" && this.audio_2) audio.play(this.audio_2, { owner: this });
	}
}
