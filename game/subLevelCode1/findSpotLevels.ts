import { type Node, Sprite } from "../../engine";
import { FindSpotFrame } from "../scripts/frames/find/FindSpotFrame";
import { tap } from "../scripts/frames/shared/touchables";

export class Level1001 extends FindSpotFrame {}
export class Level1002 extends FindSpotFrame {}
export class Level1003 extends FindSpotFrame {}
export class Level1005 extends FindSpotFrame {}
export class Level1007 extends FindSpotFrame {}
export class Level1008 extends FindSpotFrame {}
export class Level1009 extends FindSpotFrame {}
export class Level1011 extends FindSpotFrame {}
export class Level1012 extends FindSpotFrame {}
export class Level1013 extends FindSpotFrame {}
export class Level1014 extends FindSpotFrame {}
export class Level1015 extends FindSpotFrame {}
export class Level1020 extends FindSpotFrame {}
export class Level1021 extends FindSpotFrame {}
export class Level1022 extends FindSpotFrame {}
export class Level1024 extends FindSpotFrame {}

/** The television shows a picture when it is tapped, and that brings out spot 9. */
export class Level1004 extends FindSpotFrame {
	protected override readonly openers = { an9: "tv" };

	protected override reveals() {
		return [tap("tv", () => this.onClickTV())];
	}

	onClickTV(): void {
		this.blackDict.set("tv", true);
		this.nodeDict.get("tv")?.child("circle")?.destroy();
		const picture = this.nodeDict.get("tv")?.get(Sprite);
		if (picture) picture.enabled = true;
		this.show("an9");
	}
}

/** Spot 1 is not counted, and brings out spots 4 and 5. */
export class Level1010 extends FindSpotFrame {
	protected override readonly openers = { an4: "an1", an5: "an1" };

	protected override countedSpots(): number {
		return this.point - 1;
	}

	override onFindAnswer(spot: Node): void {
		if (spot.name !== "an1") {
			super.onFindAnswer(spot);
			return;
		}
		this.revealSpot(spot);
		this.show("an4");
		this.show("an5");
		this.countFind();
	}
}
