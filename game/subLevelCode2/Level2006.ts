import { PageView } from "../../engine";
import { GameApp } from "../scripts/app/GameApp";
import type { TrayItem } from "../scripts/frames/give/ItemTray";
import { PropBarFrame, type PropTableEntry } from "../scripts/frames/give/PropBarFrame";
import { type Cues, hide, moveTo, now, show, showOnly, wait } from "../scripts/frames/shared/cues";
/** What she wears and has at each age of her life; her clothes come first, and lie in a bar of their own. */
export const AGES = [
	["花裙子", "麻花辫", "头花", "化妆品"],
	["背带裤", "马尾辫", "帆布鞋", "朗诵稿"],
	["公主裙", "长发", "小皮鞋", "毕业证书"],
	["礼服裙", "卷发", "高跟鞋", "礼花"],
	["西装裙", "短发", "黑鞋", "话筒"],
	["亲子衣服", "大妈烫", "球鞋", "毽子"],
	["花衬衫", "红绸带", "老年布鞋", "大红花"],
] as const;

export type Thing = (typeof AGES)[number][number];

/** How they lie in the bars, which tells nothing: first the clothes, and then all else. */
const IN_BARS: readonly Thing[] = [
	...(["公主裙", "西装裙", "亲子衣服", "花衬衫", "花裙子", "礼服裙", "背带裤"] as const),
	...([
		"化妆品",
		"老年布鞋",
		"朗诵稿",
		"大妈烫",
		"卷发",
		"帆布鞋",
		"头花",
		"毕业证书",
		"毽子",
		"红绸带",
	] as const),
	...([
		"马尾辫",
		"小皮鞋",
		"麻花辫",
		"高跟鞋",
		"长发",
		"礼花",
		"短发",
		"黑鞋",
		"话筒",
		"球鞋",
		"大红花",
	] as const),
];

/** The age that a thing belongs to, counted from 0. */
const ageOf = (key: string): number => AGES.findIndex((things) => things.some((one) => one === key));

/** After the lines with which she says what she is about to do come those with which she is content. */
const CONTENT = AGES.length;

/** The line with which she says, at the age of one page, that a thing belongs to another one; both count from 0. */
export const belongsTo = (page: number, age: number): number => 100 + page * AGES.length + age;

/** The line with which she refuses what isn't for the age of a page, counted from 0. */
export const refusesAt = (page: number): number => 300 + page;

/** The line with which she refuses just this thing at the age of a page, counted from 0: it comes close to what she needs. */
export const refusesJust = (page: number, thing: Thing): number =>
	400 + page * IN_BARS.length + IN_BARS.indexOf(thing);

/** The line with which she asks for a thing of hers that is still missing; both count from 0. */
export const asksFor = (page: number, place: number): number => 200 + page * 4 + place;

/** A girl's life on seven pages, each with a place of its own behind it. */
export class Level2006 extends PropBarFrame {
	protected override total = AGES.length;
	protected override introWaits = false;
	protected override waits = false;
	/** All the others that she has been follow her. */
	protected override closing = [
		now(() => [hide("PageView/dots", `album/then ${this.page + 1}`), show("album")]),
		wait(1.8),
	];
	protected override shuffled = false;
	config: Record<string, PropTableEntry> = Object.fromEntries(
		IN_BARS.map((iconName, i) => {
			const age = ageOf(iconName) + 1;
			return [
				iconName,
				{
					iconName,
					answerId: age,
					spineName: `${age}`,
					spineAnim: "idle2",
					speakId: CONTENT + age,
					skin: iconName,
					bar: i < AGES.length ? undefined : 2,
				},
			];
		}),
	);
	private get pages(): PageView | null {
		return this.mapNode.child("PageView")?.get(PageView) ?? null;
	}

	private get page(): number {
		return this.pages?.current ?? 0;
	}

	/** What she asks for at an age that isn't complete. */
	private wishAt(age: number): number {
		return asksFor(
			age,
			AGES[age].findIndex((thing) => !this.given.has(thing)),
		);
	}

	protected override opening(): void {
		super.opening();
		if (this.pages)
			this.pages.onTurned = (page) => {
				// What she has said at another age stays there.
				this.hideAllduihua();
				this.perform([showOnly(`places/place${page + 1}`)]);
				if (this.isFound(page + 1)) this.say(CONTENT + page + 1);
				else if (this.vainMoves.isStuck) this.say(this.wishAt(page));
				// What she asks for at first she may have by now.
				else if (!AGES[page].some((thing) => this.given.has(thing))) this.say(page + 1);
			};
	}

	/** An age is complete: that is stamped, and then the next one comes. */
	protected override between(): Cues {
		return [
			moveTo("finish", 0, { scale: 6 }),
			show("finish"),
			moveTo("finish", 0.3, { scale: 1 }),
			wait(1),
			hide("finish"),
			...super.between(),
		];
	}

	protected override missed({ key }: TrayItem, hit: boolean): void {
		if (!hit || this.isDecided) return;
		GameApp.audioManager.playEffect("ao");
		const own = refusesJust(this.page, key as Thing);
		if (this.vainMoves.isStuck) this.say(belongsTo(this.page, ageOf(key)));
		else this.say(this.speakMap.has(`${own}`) ? own : refusesAt(this.page));
	}
}
