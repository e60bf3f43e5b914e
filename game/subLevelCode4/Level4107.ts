import { Sprite } from "../../engine";
import { MapStepFrame } from "../scripts/frames/MapStepFrame";
import { drag, onto, swipe, type Touchable } from "../scripts/frames/touchables";

const part = (name: string) => `4214_${name}`;

/** Where the bride and the second bridesmaid belong. */
const STANDS = { xn: 14, bn2: 195 };
const STAND_Y = -116.777;

/** Ten things are wrong with a bride and her bridesmaids. Each right move is answered by its line. */
export class Level4107 extends MapStepFrame {
	protected forms = { total: 10, pans: false };
	protected refusals = { bn1: 11, bn2: 12, bn3: 13, xn: 14, [part("9_1")]: 15 };

	protected touchables(): Touchable[] {
		return [
			this.pull(9, "left"),
			this.pull(8, "up"),
			this.pull(5, "up"),
			{ ...this.fit(1, "1_1", "1_3"), taken: () => this.unfold(true), letGo: () => this.unfold(false) },
			this.replace(3, "3_1", "3_2"),
			this.replace(4, "4_2", "4_1", "4_3"),
			this.fit(7, "7_1", "7_2"),
			this.fit(10, "10_1", "10_2", "hand_bn1"),
			this.replace(6, "6_3", "6_1", "6_2"),
			drag("xn", { ...onto("bn2", () => this.onExChangePos()), stays: true }),
			drag("bn2", { ...onto("xn", () => this.onExChangePos()), stays: true }),
		];
	}

	/** Something that is swiped into its right shape. */
	private pull(answer: number, direction: "left" | "up"): Touchable {
		return swipe(part(`${answer}_1`), direction, () => {
			this.show(part(`${answer}_1`), false);
			this.show(part(`${answer}_2`));
			this.showRight(answer, answer);
		});
	}

	/** Something that takes the place of what is wrong. */
	private replace(answer: number, item: string, wrong: string, result?: string): Touchable {
		const put = () => {
			this.show(part(wrong), false);
			if (result) this.show(part(result));
			this.showRight(answer, answer);
		};
		return drag(part(item), onto(part(wrong), put));
	}

	/** Something that was missing: its place shows it from then on. */
	private fit(answer: number, item: string, place: string, hides?: string): Touchable {
		const put = () => {
			this.blackDict.set(part(place), true);
			this.showPicture(part(place));
			if (hides) this.show(hides, false);
			this.showRight(answer, answer);
		};
		return drag(part(item), onto(part(place), put));
	}

	/** What lies there folded up opens in the hand. */
	private unfold(isHeld: boolean): void {
		this.showPicture(part("1_1"), !isHeld);
		this.show(part("1_2"), isHeld);
	}

	private showPicture(name: string, shown = true): void {
		const sprite = this.named(name)?.get(Sprite);
		if (sprite) sprite.enabled = shown;
	}

	protected finale(): void {
		this.show("party");
		super.finale();
	}

	/** The bride and the second bridesmaid change places. */
	onExChangePos(): void {
		for (const name of ["xn", "bn2"] as const) {
			const person = this.named(name);
			if (!person) continue;
			person.setPosition(STANDS[name], STAND_Y);
			person.zIndex = this.dataDict.get(name)?.oriIndex ?? person.zIndex;
			this.blackDict.set(name, true);
			const bubble = this.duihua.child(name);
			if (bubble) bubble.x = STANDS[name];
		}
		this.showRight(2, 2);
	}
}
