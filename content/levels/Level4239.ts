/*
 * Describes a kitchen in which a man hides ten treasures, each on or in something that resembles
 * it. Most hiding places come from `hoard`, which draws the thing twice, without and with its
 * treasure; the mouse hole, the bank and the people change by looks or motions of their own. Spots
 * 1 to 10 give the treasure's picture for the tray and, in `onto`, the name of the thing that
 * takes it. The treasure is thus named in two places, in the `hoard` call and in its spot, and
 * both must agree.
 */
import type { Picture } from "../../engine";
import { Level4239 } from "../../game/subLevelCode4/Level4239";
import { adore, doll, halfOf, inStance, posing, shake, shock, still } from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { kitchen } from "../kit/places";
import { lyingFlat } from "../kit/plate";
import { at, box, disc, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { board, crate, fridge, lookingIn, piggyBank, signboard } from "../kit/things";
import { level } from "../level";
import { moving, person } from "../scene/people";
import { improves, spotScene } from "../scene/spotScene";
import { twoLooks } from "../scene/stage";
import { higher, nearer } from "../scene/tall";
import { thing } from "../scene/thing";
import { words } from "../scene/words";

/**
 * Two kinds of helpers work together here. Those like `one`, `dish`, `cookies` and `money` return
 * markup as a string, which is joined with `+`, and what comes later in the sum is painted on top.
 * `picture` turns such a string into a picture with a size, and `markup` turns a picture back into
 * a string for use inside another.
 */
export default level(Level4239, () => {
	/** What stands on the counter, which is deep: its shadow doesn't reach the wall. */

	/** A thing and what is hidden with it, of which something can still be seen: behind it, or on it. */
	const hoard = (
		name: string,
		what: () => string,
		gift: IconName | Picture,
		[x, y, size, turn = 0]: readonly [x: number, y: number, size: number, turn?: number],
		isBehind = false,
	) => {
		// An icon's name is drawn at the wanted size right away, while a finished picture, such as
		// the note or the gold bar, keeps its own width until it is scaled below.
		const treasure = typeof gift === "string" ? icon(gift, size) : gift;

		// The division brings a picture of any width to the wanted size: the note is 120 wide and
		// wanted at 70, so it is scaled by about 0.58, the gold bar at 66 by 0.55. A missing
		// fourth number means no turn.
		const hidden = () => at(x, y, markup(treasure), size / treasure.width, turn);
		// The second picture is 40 taller and moves everything down by 40, which makes room above.
		// The note at -8 comes to lie at 32 and the bank card at -22 to lie at 18; a treasure
		// placed higher than -40 would be cut off. `isBehind` just swaps the order of painting:
		// books and cards cover part of their treasure, in the other cases it lies on top.
		return improves(
			name,
			picture({ name, flies: true }, 120, 120, what),
			// What is behind it looks out above.
			picture({ name: `${name} with a treasure`, flies: true }, 120, 160, () =>
				at(0, 40, isBehind ? hidden() + what() : what() + hidden()),
			),
		);
	};
	// An icon as a string, with its upper left corner at x and y. The small drawings below are put
	// together from it.
	const one = (name: IconName, x: number, y: number, size: number) => at(x, y, markup(icon(name, size)));

	/** The window while she is on her way: she has a look first. */
	const comesHome = (face: "sly" | "shocked") =>
		picture(`${face} wife behind the window`, 372, 400, () => {
			// Both hands have the same numbers and she leans, so the two versions differ in her
			// face alone. When `twoLooks` changes one for the other in the window, she doesn't
			// jump.
			const wife = halfOf(
				`${face} wife on her way home`,
				inStance(doll("woman-red-hair", { clothes: "frock", top: "pink", face }), {
					handL: [84, 74],
					handR: [84, 74],
					lean: -6,
					head: -8,
				}),
			);
			// The window gets the same 372 by 400 as the picture around it. If one changes, the
			// other must follow, or the window is cut off or leaves an empty margin.
			return markup(lookingIn({ width: 372, height: 400 }, [wife, -44, -38, 1.08]));
		});
	/** A single note, thin enough for a book. */
	const note = picture(
		"single banknote",
		120,
		64,
		() =>
			box(0, 0, 120, 64, "#d93a4e", 5) +
			box(6, 6, 108, 52, "#f9a3ac", 3) +
			disc(60, 32, 18, "#fff1e6") +
			line("M51 20L60 32L69 20M60 32V46M52 35H68", "#d93a4e", 4),
	);
	// The light top lies on the dark bar and shares its upper edge. Its lower corners, 15 and 105
	// at a height of 28, fall on the slanting sides of the bar, which there are at about 14.9 and
	// 105.1; so the two shapes read as one solid block with a darker front.
	const goldBar = picture(
		"bar of gold",
		120,
		72,
		() => shape("M22 6H98L118 68H2z", "#f2b01e") + shape("M22 6H98L105 28H15z", "#ffdf7a"),
	);
	/** Cards as a hand holds them. */
	const cards = () =>
		(["club-suit", "diamond-suit", "spade-suit", "heart-suit"] as const)
			.map((suit, i) =>
				at(
					8 + i * 18,
					40 - i * 9,
					box(0, 0, 58, 82, "#c9ced8", 7) + box(2, 2, 54, 78, "#ffffff", 6) + one(suit, 14, 26, 30),
					1,
					-16 + i * 11,
				),
			)
			.join("");
	// The grey oval lies 4 lower than the white one and shows as the rim. It ends at 108 + 12 =
	// 120, the bottom of the frame in `hoard`. The dish has to come first in a sum, or it would
	// cover the food.
	const dish = () => oval(60, 108, 59, 12, "#b9c6d3") + oval(60, 104, 59, 12, "#ffffff");
	// Two side by side and the third on top, painted last. The plate on the counter and the
	// `savings` in her hands both use this heap, so that one sees it is the same biscuits she has
	// found.
	const cookies = () => one("cookie", 2, 56, 62) + one("cookie", 56, 56, 62) + one("cookie", 30, 14, 62);
	/** What she finds there: her own savings, and his. */
	const savings = picture(
		"biscuits full of coins",
		150,
		130,
		() => at(15, 0, cookies()) + one("coin", 0, 70, 54) + one("coin", 48, 66, 58) + one("coin", 98, 70, 52),
	);
	/** Potatoes in their crate. */
	const potatoes = () =>
		one("potato", 2, 22, 62) +
		one("potato", 56, 22, 62) +
		one("potato", 28, 4, 62) +
		at(0, 56, markup(crate({ width: 120, height: 62, style: "wood" })));

	/** A hole in the skirting, and whoever looks out of it. */
	const hole = (inside: () => string) =>
		picture({ name: "hole in the skirting", flat: true }, 130, 110, () =>
			[
				// Gnawed into the board: the wood is light where teeth have been, and crumbs lie before it.
				shape(
					"M0 110V70L6 58L2 48L14 36L14 24L30 20L36 8L52 10L64 0L78 9L92 7L98 20L114 24L114 38L126 48L122 60L130 72V110z",
					"#ead2b4",
				),
				shape("M10 110V66Q12 12 65 12T120 66V110z", "#3a2a24"),
				inside(),
				times(5, (i) => oval(6 + i * 29, 107 - (i % 2) * 3, 5, 3, "#ead2b4")),
			].join(""),
		);
	/** Where the mouse lives: its door is a flap, and it looks over that. */
	const mouseHole = (open: boolean) =>
		hole(() =>
			open
				? shape("M12 94H118L130 110H0z", "#c9864e") + line("M8 102H122", "#9a6238", 3)
				: one("mouse-face", 28, 2, 74) +
					box(8, 52, 114, 58, "#d9955c", 5) +
					line("M46 54V108M84 54V108", "#a86c3e", 4) +
					disc(65, 66, 7, "#7a4a2c"),
		);
	/** A bank needs a strong door. */
	const lid = picture("lid of a bank", 122, 122, () =>
		[
			disc(61, 61, 59, "#6b7488"),
			disc(61, 61, 48, "#aab4c6"),
			line("M61 30V92M30 61H92M39 39L83 83M83 39L39 83", "#4b5468", 8),
			disc(61, 61, 15, "#f2b01e"),
		].join(""),
	);
	// What is in the hole at the start. `hole` paints it after the dark opening and before the
	// crumbs, so it appears to sit inside.
	const tenant = () => one("cockroach", 30, 24, 76);
	// Shared by `idle2` and `4239_11`, so the notes stay where they were when the cockroach takes
	// the mouse's place. They are added after the animal and lie in front of it.
	const money = () => one("dollar-banknote", 14, 34, 92);

	// Spot 10 takes several steps: the flap `shu_dong` is swiped down, the mouse, waiting at
	// nearly the same place, goes onto `dong`, and then the notes go there too. `dong` therefore
	// has looks for cockroach, mouse, mouse with money and cockroach with money. `robbed` is a
	// motion of both the hole and the man, so the one name empties the hole and shocks him. The
	// shelf, the books and the cards are all raised by 185; change one of these alone and things
	// float off the shelf.
	return {
		row: {
			configId: 4239,
			levelName: "私房钱",
			title: "老婆快回来了！把十样宝贝藏在最像的地方",
			time: 180,
			tipType: "E",
			isAi: 1,
		},
		card: { at: [150, 100], width: 460 },
		...spotScene(Level4239, {
			place: kitchen({ only: ["window", "counter"], wall: "#cfe3d8" }),
			things: [
				twoLooks("outside", comesHome("sly"), comesHome("shocked")).at(-182, 312).inSight(),
				higher(thing("", board({ width: 190 })).at(106, 314), 185),
				higher(
					hoard("shu", () => one("books", 5, 10, 110), note, [52, -8, 70, 20], true)
						.at(62, 320)
						.inSight(),
					185,
				),
				higher(hoard("pai", cards, "credit-card", [30, -22, 72, -12], true).at(142, 320).inSight(), 185),
				hoard("ri_li", () => one("tear-off-calendar", 5, 5, 110), "red-envelope", [54, 54, 62, 12]).at(
					285,
					310,
				),
				hoard("guan_zi", () => dish() + at(6, 2, cookies(), 0.9), "coin", [28, 52, 58])
					.at(-322, 56)
					.scaled(0.86),
				hoard(
					"tian_quan",
					() => dish() + at(8, 38, markup(lyingFlat(icon("doughnut", 104)))),
					"ring",
					[34, 36, 56],
				)
					.at(-216, 58)
					.scaled(0.86),
				twoLooks("shu_dong", mouseHole(false), mouseHole(true)).at(14, -108).scaled(1.1).inSight(),
				thing("", fridge({ open: true, width: 220, height: 470 })).at(280, 65),
				hoard("bing", () => one("ice", 5, 10, 110), "gem-stone", [34, 40, 56]).at(296, 175),
				hoard("nai_lao", () => dish() + one("cheese-wedge", 10, 10, 98), goldBar, [42, 70, 66])
					.at(-118, 56)
					.scaled(0.86),
				moving("dong", hole(tenant), {
					mine: still({ shows: hole(() => one("mouse-face", 22, 22, 86)) }),
					idle2: still({ shows: hole(() => one("mouse-face", 22, 8, 86) + money()) }),
					"4239_11": shake({ shows: hole(() => one("cockroach", 30, -2, 76) + money()) }),
					robbed: still({ shows: hole(() => "") }),
				})
					.at(-190, -108)
					// Where else would money go?
					.holding(
						thing("", signboard({ width: 150, height: 50, style: "wall" }))
							.at(0, 116)
							.holding(words("老鼠银行", 30, [130, 44], 0x4a2c18)),
					),
				thing("gai_zi", lid).at(-190, -82).scaled(0.84).hidden(),
				hoard("tu_dou", potatoes, "money-bag", [28, 14, 66]).at(-310, -262),
				nearer(
					person(
						"nv",
						"woman-red-hair",
						{ clothes: "frock", top: "pink" },
						{ idle: adore({ thing: savings }) },
					)
						.at(-116, -282)
						.scaled(1.14)
						.hidden(),
					1.18,
				),
				nearer(
					person(
						"nan",
						"man-bald",
						{ top: "teal" },
						{
							later: posing(
								{ handL: [54, 60], handR: [54, 60], lean: 6, head: 6 },
								{ face: "sly", looks: "left" },
							),
							idle: posing(
								{ handL: [30, 100], handR: [30, 92], lean: 3, head: 8, legL: 8 },
								{ face: "fearful", watches: "up left" },
							),
							// Nobody asks what is in it.
							strokes: posing(
								{ handL: [40, 56], handR: [40, 50], lean: -7, head: 4 },
								{ face: "content", looks: "left" },
							),
							"4239_12": shock({ thing: null }),
							robbed: shock(),
						},
						{ belly: { build: "fat" } },
					)
						.at(200, -290)
						.scaled(1.26),
					1.18,
				),
			],
			tray: { columns: 5 },
			speaker: "nan",
			spots: {
				1: {
					look: "coin",
					onto: "guan_zi",
					hint: "金币拖到饼干上，别咬",
					says: "混在饼干里！谁咬到算谁的。",
				},
				2: {
					look: note,
					onto: "shu",
					hint: "单张红钞票拖到书里，当书签",
					says: "夹在《育儿大全》里，她说我从来不看。",
				},
				3: {
					look: "ring",
					onto: "tian_quan",
					hint: "戒指拖到甜甜圈上",
					says: "一个小圈，一个大圈，像父子。",
				},
				4: {
					look: "red-envelope",
					onto: "ri_li",
					hint: "红包拖到日历上，等过年",
					says: "塞在大年三十那页。还早呢！",
				},
				5: { look: "money-bag", onto: "tu_dou", hint: "钱袋拖到土豆里", says: "土豆堆里，谁分得清？" },
				6: {
					look: "credit-card",
					onto: "pai",
					hint: "银行卡拖到扑克牌里",
					says: "藏进扑克牌……打牌千万别出错。",
				},
				7: {
					look: "gem-stone",
					onto: "bing",
					hint: "钻石拖到冰箱的冰块上",
					says: "冻进冰块！别人喝汽水可别吞了。",
				},
				8: {
					look: goldBar,
					onto: "nai_lao",
					hint: "金条拖到奶酪上",
					says: "金砖挨着奶酪，老鼠都认错。",
				},
				9: {
					look: piggyBank(),
					onto: "nan",
					hint: "存钱罐给男人，塞进衣服",
					says: "塞进衣服！这肚子，十年才攒出来的。",
				},
				10: {
					look: "dollar-banknote",
					onto: "dong",
					hint: "鼠洞的木门往下划开，老鼠拖到老鼠银行，再把一沓绿钞票存进去",
					says: "存进洞里！利息，一块奶酪。",
				},
				dong: { by: "tap" },
				shu_dong: { by: "down" },
				laoshu: {
					look: "mouse-face",
					at: [8, -102],
					onto: "dong",
					says: "蟑螂搬走了！鼠大哥，帮我看门。",
				},
			},
			voices: { nan: "man", nv: "woman" },
			lines: {
				1: ["nan", "十年了，\n攒下十样宝贝！"],
				2: ["nan", "别回头，她在窗外！藏哪儿最像？"],
				17: ["nan", "这一沓夹进去，书就合不上了！"],
				18: ["nan", "就一张？老鼠都嫌少。"],
				13: ["nan", "哎！蟑螂把钱拖走了！洞里没人看门啊？！"],
				14: ["nv", "咦？我藏在饼干里的私房钱，怎么变多了？！"],
				15: ["nan", "你……你也藏这儿？！"],
				19: ["nan", "红包夹书里，太红了！"],
				23: ["nan", "不像！她一眼就能看出来！"],
				20: ["nan", "洞里有蟑螂！它会吃钱！"],
				21: ["nan", "这么大一沓，得存个稳当的地方！"],
				24: ["nan", "就剩它了！圆滚滚的，像我身上哪儿？"],
				22: ["nan", "就剩这一沓了！要不……存银行？"],
			},
		}),
	};
});
