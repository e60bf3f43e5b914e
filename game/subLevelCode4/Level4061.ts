import { tween } from "../../engine";
import { GameApp } from "../scripts";
import { RectSceneFrame } from "../scripts/frames/RectSceneFrame";
import { drag, onto, swipe, tap } from "../scripts/frames/touchables";

/** Ten pranksters hide in a bridal chamber. */
export class Level4061 extends RectSceneFrame {
	protected total = 10;
	protected closing = [13];

	protected opening(): void {
		GameApp.audioManager.playEffect("4061_17");
		super.opening();
	}

	protected touchables() {
		return [
			swipe("chuangXiaRect", "down", () => this.find(1, "chuangXiaRect", "role2")),
			tap("beiZiRect", () => this.lookUnderQuilt()),
			drag(
				"qingtie",
				onto("role4Rect", () => this.find(3, "role4Rect", "role4")),
			),
			tap("men", () => this.openDoor()),
			tap(
				"xiYiJiRect",
				() => this.find(4, "xiYiJiRect", "role5"),
				() => !this.isShown("men"),
			),
			tap("zuoXiRect", () => this.find(5, "zuoXiRect", "role6", "role6_bd")),
			tap("tongFengRect", () => this.find(6, "tongFengRect", "role7", "role7_bd")),
			drag("chuizi", this.strikes(7, "zhaoPianRect", "role8"), this.strikes(10, "lieFengRect", "role11")),
			tap("lian", () => this.find(8, "lian", "role9", "lian2")),
			swipe("dengRect", "down", () => this.pullLamp()),
		];
	}

	/** A prankster comes out, leaves something behind, is told off, and goes. */
	private find(row: number, area: string, role: string, ...left: string[]): void {
		GameApp.audioManager.playEffect("yes");
		this.show(area, false);
		this.comeOut(row, role, ...left);
	}

	private comeOut(row: number, role: string, ...left: string[]): void {
		this.show([...left, role]);
		this.right(row, row + 2, () => this.hideRole(role));
	}

	private openDoor(): void {
		this.show("men", false);
		GameApp.audioManager.playEffect("yes");
	}

	private lookUnderQuilt(): void {
		GameApp.audioManager.playEffect("yes");
		this.show("beiZiRect", false);
		this.playSpineAnim("role", "4061_3", () => this.playSpineAnim("role", "idle_4061_3", undefined, true));
		this.right(2, 4);
	}

	private pullLamp(): void {
		GameApp.audioManager.playEffect("yes");
		this.show("dengRect", false);
		this.playSpineAnim("deng", "4061_10");
		this.right(9, 11, () => this.playSpineAnim("deng", "idle", undefined, true));
	}

	/** The hammer opens a hiding place, and comes back for the other one. */
	private strikes(row: number, area: string, role: string) {
		return onto(area, () => {
			this.show(area, false);
			this.showChuiZiSpine(area, () => this.comeOut(row, role, `${role}_bd`));
		});
	}

	showChuiZiSpine(area: string, done: () => void): void {
		const [blow, place] = [this.thing("chuiziSpine"), this.thing(area)];
		if (!blow || !place) return;
		this.toFront(blow);
		blow.position = place.position;
		GameApp.audioManager.playEffect("4028_11");
		this.playSpineAnim("chuiziSpine", "animation", () => {
			blow.active = false;
			this.putBack("chuizi");
			done();
		});
	}

	checkWin(): void {
		if (this.allRight()) this.playSpineAnim("xinniang", "sleep", undefined, true);
		super.checkWin();
	}

	/** A prankster fades away. */
	hideRole(name: string): void {
		const role = this.thing(name);
		if (!role) return;
		tween(role)
			.to(0.3, { opacity: 0 })
			.call(() => this.show(name, false))
			.start();
	}
}
