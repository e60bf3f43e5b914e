/*
 * Describes a lift ride in which an employee and her boss must be kept busy until the ninth floor.
 * Small drawings come first, then the two people, then the objects that belong to them or stand
 * about, and last what the player can do with each. Several objects exist twice, as part of
 * somebody or of the room and as an item to drag: the tie, the bag in the bin, the perfume, the
 * headphones. Both share a picture or a drawing function where they can, so that what is pulled
 * off looks like what was there.
 */
import { Level4021 } from "../../game/subLevelCode4/Level4021";
import { combined } from "../kit/combined";
import {
	adore,
	BEHIND,
	cry,
	dance,
	drink,
	eat,
	headphones,
	motion,
	posing,
	rage,
	shock,
	still,
	swing,
	think,
	work,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { lift } from "../kit/places";
import { at, box, disc, hang, line, oval, picture, shape } from "../kit/shapes";
import { door, tape, tie } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { fingersOver, ridesOn } from "../scene/landing";
import { moving, person, stages } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { area, thing } from "../scene/thing";
import { words } from "../scene/words";

/**
 * What has one form is a constant; what has several is a function: `floors`, `bin`, `perfume` and
 * `pocket`. Each of these writes its argument into the picture's name, so that `bin true` and `bin
 * false` are two pictures and not two drawings under one name. Keep this for new ones.
 */
export default level(Level4021, () => {
	// Nine lamps for nine floors, lit up to and including `found`. With 0 found the first is lit
	// already, with 3 found four are, and with 8 all nine, which is why `stages` is given 8 and
	// not 9. The same eight are the items that carry a hint. The lamps run from x 37 to 293, even
	// about the middle, 165.
	const floors = (found: number) =>
		picture(
			`floor ${found}`,
			330,
			100,
			() =>
				box(0, 0, 330, 100, "#3a3f52", 20) +
				Array.from({ length: 9 }, (_, i) =>
					disc(37 + i * 32, 50, 12, i <= found ? "#ffcb4a" : "#6a7086"),
				).join(""),
		);
	/** Where they both want to go, as they see when the door opens. */
	const SIGN = picture(
		{ name: "sign", tells: true },
		230,
		84,
		() => box(0, 0, 230, 84, "#d8323c", 14) + box(7, 7, 216, 70, "#fff8e8", 9),
	);
	/** Whom she greets first. */
	const BUTTONS = picture(
		"lift buttons",
		70,
		190,
		() =>
			box(0, 0, 70, 190, "#eef1f4", 12) +
			Array.from({ length: 8 }, (_, i) =>
				disc(20 + (i % 2) * 30, 28 + Math.floor(i / 2) * 44, 11, i === 3 ? "#ff8a4a" : "#9fabb8"),
			).join(""),
	);
	/** Deeply, and again, to the wrong side. */
	const bow = motion(
		1.3,
		{},
		(share, _, length) => {
			// Turns a swing between -1 and 1 into a share of the bow between 0 and 1: -1 gives 0,
			// upright, 0 gives a half, and 1 the full depth. Without the shift she would also bend
			// backwards. The 1.3 is the number `motion` gets above; change the two together.
			const down = 0.5 + 0.5 * swing(share, length, 1.3, 0.75);
			// Body and head all follow the one share, so they go down and come up together:
			// halfway it is a lean of 4.5, a head of 5 and a `headUp` of -13. The hands keep their
			// place throughout.
			return { lean: 9 * down, head: 10 * down, headUp: -26 * down, handR: [30, 70], handL: [30, 70] };
		},
		{ face: "tired" },
	);
	/** Over her mouth. */
	const STRIP = picture(
		"strip of tape",
		120,
		56,
		() =>
			shape("M4 8L14 2L110 4L118 12L112 30L118 48L108 54L10 52L2 44L8 28z", "#d8a85e") +
			line("M14 14H106M14 42H106", "#efcf96", 5),
	);
	// Both the item and what she holds up when she has it, so the hair doesn't change on its way
	// to her hand. Its colour is repeated in the four discs, which overlap along the upper edge
	// and make one curly outline.
	const TOUPEE = picture(
		"toupee",
		100,
		70,
		() =>
			oval(50, 40, 48, 28, "#3a2a2a") +
			[20, 40, 60, 80].map((x) => disc(x, 24, 17, "#3a2a2a")).join("") +
			line("M16 44Q20 24 34 18M36 50Q38 28 50 18M60 52Q60 30 70 20M80 46Q82 32 86 26", "#7a5f58", 4),
	);
	// Seen in the bin and dragged out of it as `lajidai`, from this one drawing.
	const BAG = picture("rubbish bag", 100, 100, () =>
		shape("M38 26L28 6L50 16L72 6L62 26Q100 50 92 82Q50 108 8 82Q0 50 38 26z", "#4a4f63"),
	);
	// The bag is drawn before the bin, so that the front hides its lower half and only the knot
	// and shoulders look out. The full bin is the first look of `la_ji_tong`; the empty one
	// belongs to its motion `idle2`, for when the bag is gone.
	const bin = (full: boolean) =>
		picture(
			`bin ${full}`,
			110,
			150,
			() =>
				(full ? hang(BAG, 55, 50) : "") +
				shape("M4 58H106L92 148H18z", "#9aa6b8") +
				box(0, 50, 110, 16, "#7d8798", 8),
		);
	/** It has soup on it, or so it seems. */
	const TIE = combined(tie("#4f6fd0"), [icon("sun", 46), 0, -22]);
	/** Of her handbag, which hangs round her neck when her hands have something else to do. */
	const STRAP = picture(
		"strap",
		90,
		150,
		() =>
			line("M12 6Q14 84 34 148M78 6Q74 90 46 148", "#8a4f24", 8) +
			line("M12 6Q14 84 34 148M78 6Q74 90 46 148", "#b8733a", 4),
	);
	// Drawn in a square of 110 and scaled by `side / 110`: at 110 it is unchanged, at 92 it
	// shrinks to about 0.84. So the bottle on the trolley and the one to drag are the same drawing
	// in two sizes. Coordinates in here stay in the 110 square, whatever `side` is.
	const perfume = (side: number) =>
		picture(`perfume ${side}`, side, side, () =>
			at(
				0,
				0,
				box(44, 16, 22, 26, "#e8c25a", 4) +
					box(16, 38, 78, 70, "#ee8fb6", 16) +
					box(22, 44, 66, 58, "#ffc9dc", 12) +
					shape("M55 92Q30 74 42 62Q50 56 55 66Q60 56 68 62Q80 74 55 92z", "#e8457a") +
					line("M30 54V82", "#ffffff", 6),
				side / 110,
			),
		);
	/** The bottle's cap is swiped off. */
	const CAP = picture("cap", 90, 60, () => box(12, 4, 66, 52, "#c9518a", 12));
	/** The cleaner has left it at the side wall, with what she needs on three boards. */
	const TROLLEY = picture(
		"cleaner's trolley",
		160,
		330,
		() =>
			line("M24 8V296M136 8V296", "#74809a", 9) +
			[36, 136, 236]
				.map(
					(y) => shape(`M24 ${y - 18}H136L158 ${y + 8}H2z`, "#a9d2ea") + box(0, y + 6, 160, 17, "#5f9fc4", 6),
				)
				.join("") +
			line("M6 4V300M154 4V300", "#8f9bb0", 10) +
			[18, 142].map((x) => disc(x, 312, 14, "#3f4658") + disc(x, 312, 5, "#aab4c4")).join(""),
	);
	/** The tape in it looks out. */
	const pocket = (full: boolean) =>
		picture(
			`pocket ${full}`,
			110,
			110,
			() =>
				(full
					? disc(55, 34, 30, "#d99a3c") + disc(55, 34, 22, "#f2c46a") + disc(55, 34, 13, "#fff3d6")
					: "") +
				shape("M8 40H102L98 100Q55 112 12 100z", "#242e4a") +
				line("M8 42H102", "#3d4a70", 7) +
				line("M18 54L21 94Q55 102 89 94L92 54", "#3a4668", 3),
		);
	// The lighter oval lies 8 higher and is a little smaller, so a dark edge remains below and the
	// patty looks thick. He wears it as a hat, in `roubing`.
	const PATTY = picture(
		"patty",
		150,
		60,
		() => oval(75, 30, 74, 28, "#7a4526") + oval(75, 22, 70, 20, "#94582f"),
	);

	// Most keys are also names of things; `asks nan`, `floors` and `tong` are not, and therefore
	// say with `onto` what is tapped. Plain strings are spoken by `nan`, the `speaker`. Items with
	// `at` lie in the room: the burger at -232 and the plunger at -332 stand on the trolley's
	// lower boards, 100 apart like the boards themselves, and `xiangshui` has exactly the place of
	// the bottle `ping`. If the trolley moves, these must move too. The numbers of `lines` are
	// their keys, so the order they are written in means nothing.
	return {
		row: {
			configId: 4021,
			levelName: "和老板坐电梯",
			title: "电梯里只有你和老板！\n找点事做，撑到九楼",
			time: 120,
			tipType: "E",
			isAi: 1,
		},
		...itemScene(Level4021, {
			place: lift({ wall: "#e3cfae", floor: "#a98f7c", only: ["walls", "lights", "door"] }),
			// Has a body with a `return`, unlike a plain list, because both people are needed
			// twice: once in the list and once by something that depends on them.
			things: (acts) => {
				// Her own motions come after `acts("nv")` and win over any of the same name. The
				// strap is part of her look, while the handbag is a thing of its own that can be
				// tapped, set at her x of -140; move one and the other has to follow.
				const she = person(
					"nv",
					"woman",
					{ clothes: "shirt", top: "sky", wears: STRAP },
					{
						...acts("nv"),
						idle: posing(
							{ handL: [30, 76], handR: [30, 76], lean: 8, head: 8, crouch: 12 },
							{ face: "worried", watches: "up right", carries: true },
						),
						bows: bow,
						sips: drink({ thing: icon("hot-beverage", 90) }),
						"4021_15": shock(),
					},
					{ er_ji: { hat: headphones() } },
				)
					.at(-140, -350)
					.scaled(1.24);
				// His first look is bald and without a tie: hair and tie are looks of their own,
				// `tou_fa` and `ling_dai`, which can be put on and taken away. Headphones, plunger
				// and patty all use `hat`, so only one of them has room on his head, while hair
				// and tie use other keys and don't compete with them.
				const he = person(
					"nan",
					"man-bald",
					{ clothes: "suit", top: "navy", build: "fat" },
					{
						...acts("nan"),
						idle: posing(
							{ handL: [84, 24], handR: BEHIND, lean: 9, head: 12 },
							{ face: "sly", watches: "down left" },
						),
						"4021_14": rage(),
						"4021_15": cry(),
					},
					{
						er_ji: { hat: headphones() },
						matongsai: { hat: icon("plunger", 170) },
						roubing: { hat: PATTY },
						tou_fa: { head: "man-curly-hair" },
						ling_dai: { wears: TIE },
					},
				)
					.at(264, -410)
					.scaled(1.5);
				// The pocket is tied to `he` by his body, so that it moves as he does, and
				// `fingersOver` gives several entries for `she`, hence the spread. The open door
				// of the ninth floor is hidden and holds the sign, which holds its words, so one
				// name is enough to bring up all three. The cap sits 50 above the middle of the
				// bottle, at the same x. The used strip of tape lies ready, hidden, near the
				// floor.
				return [
					thing("ninth floor", door({ style: "lift", width: 400, height: 600, open: true }))
						.at(0, 168)
						.holding(
							thing("", SIGN)
								.at(0, 152)
								.holding(words("九楼", 54, [210, 70], 0xd8323c)),
						)
						.hidden(),
					thing("mianban", BUTTONS).at(-318, 90),
					// Whatever is pulled off somebody can be held up there.
					area("air", 0, 320, 750, 340),
					stages("dian_ti_an_niu", 8, floors).at(0, 440),
					thing("", TROLLEY).at(-296, -300),
					he,
					ridesOn(twoLooks("koudai", pocket(true), pocket(false)).at(192, -156).scaled(0.74), he, "body"),
					she,
					thing("bao", icon("handbag", 140)).at(-140, -196),
					...fingersOver(she),
					moving("la_ji_tong", bin(true), { idle2: still({ shows: bin(false) }) }).at(-150, -520),
					thing("ping", perfume(110)).at(-290, -112),
					thing("pinggai", CAP).at(-290, -62).turned(2).scaled(0.72),
					thing("used tape", STRIP).at(-20, -352).scaled(0.6).turned(16).hidden(),
				];
			},
			speaker: "nan",
			items: {
				nv: {
					by: "down",
					plays: think,
					hint: "按住女孩往下一划，给老板鞠躬",
					says: [
						["nv", "老板好！老板好！"],
						["nan", "我在这边。你在给按钮鞠躬。"],
					],
				},
				erji: {
					look: "headphone",
					plays: dance,
					hint: "女孩头上的耳机，拖给老板听",
					says: "这歌不错！动次打次！",
				},
				shuibei: {
					look: "hot-beverage",
					onto: ["nan", "nv"],
					at: [-130, -184],
					plays: drink,
					hint: "点开女孩的包，热咖啡给老板",
					says: [
						["nan", "谢谢。……杯口怎么有口红？"],
						["nv", "那是……花纹！"],
					],
				},
				jiafa: {
					look: TOUPEE,
					// Whoever has pulled it off has found him out.
					onto: ["nv", "nan", "air"],
					// She takes it down: his face stays to be seen.
					plays: posing({ handL: [70, 196], handR: [58, 60], lean: 8 }, { face: "shocked", thing: TOUPEE }),
					hint: "老板的头发，拖给女孩",
					says: [
						["nv", "您头上有只猫！……啊，是头发。"],
						["nan", "……风大。这里面风大。"],
					],
				},
				jiaodai: {
					look: tape(),
					// It falls out.
					at: [40, -470],
					plays: work({ thing: null }),
					lands: { look: STRIP, at: [-6, 292], size: 84, on: "nv", part: "face" },
					hint: "点老板的口袋，掉出的胶带给女孩封嘴",
					says: [
						["nv", "（嘴封上，就不会说错话了！）"],
						["nan", "话不多。稳重！"],
					],
				},
				lajidai: {
					look: BAG,
					onto: ["nv", "air"],
					plays: work,
					hint: "桶里的垃圾袋，拖给女孩",
					says: [
						["nv", "我下去倒垃圾！"],
						["nan", "电梯在往上走。"],
					],
				},
				lingdai: {
					look: TIE,
					onto: ["nv", "nan", "air"],
					plays: work,
					hint: "老板的领带，拖给女孩擦一擦",
					says: [
						["nv", "领带上有汤，我给您擦掉了！"],
						["nan", "那是我儿子画的太阳。"],
					],
				},
				xiangshui: {
					look: perfume(92),
					onto: ["nan", "nv", "air"],
					at: [-290, -112],
					plays: adore,
					hint: "香水瓶的盖子往上一拔，香水给老板",
					says: "好香！……草莓味的？能喝吗？",
				},
				matongsai: {
					look: icon("plunger", 92),
					at: [-290, -332],
					plays: shock({ thing: null }),
					says: [["nv", "我带了这个……啊，吸住您的头了！"]],
				},
				hanbao: {
					look: icon("hamburger", 92),
					at: [-290, -232],
					plays: eat,
					says: [["nv", "啊呜——肉饼飞出去了！飞到他……"]],
				},
				bao: { by: "tap" },
				koudai: { by: "tap" },
				ping: { by: "tap" },
				pinggai: { by: ["up", "left", "right", "down"] },
				"asks nan": { by: "tap", onto: "nan" },
				mianban: { by: "tap" },
				floors: { by: "tap", onto: "dian_ti_an_niu" },
				tong: { by: "tap", onto: "la_ji_tong" },
			},
			voices: { nan: "man", nv: "woman" },
			lines: {
				1: ["nv", "（糟了，是老板！先说什么？先说什么？）"],
				20: ["nan", "总算到了！我最怕跟员工坐电梯……呜……"],
				21: ["nan", "你，下一层就下去！"],
				24: ["nv", "老板，您也憋了九层楼？！"],
				26: ["nv", "（好饿……可这肉饼，一咬准飞到他头上）"],
				27: ["nv", "（吸盘别给我！我一紧张，就往人头上按）"],
				28: ["nv", "（那是保洁阿姨的午饭，别动）"],
				29: ["nan", "上回谁一咬，肉饼就飞我头上！拿走！"],
				30: ["nv", "（这儿又没有马桶）"],
				31: ["nan", "往我头上按？你试试！"],
				32: ["nan", "我的胶带！……粘错地方了。"],
				33: ["nan", "我的嘴不用封，我是老板。"],
				34: ["nv", "（他领带上那块黄的，是汤？）"],
				35: ["nan", "给我？我像保洁吗？"],
				36: ["nan", "你倒是先叫人啊。"],
				37: ["nan", "别盯着我，找点事做。"],
				38: ["nv", "（按了八遍了，它也不肯快点）"],
				39: ["nv", "（桶里没有出口）"],
				40: ["nv", "（包里没别的了，翻也没用）"],
				44: ["nv", "（上面全是我的口红，别让他看见）"],
				41: ["nan", "我的口袋！里面就剩线头了。"],
				43: ["nan", "（扶了扶头发）这电梯，风怎么这么大？"],
				42: ["nv", "（完了，忙了半天，还没跟他问好！）"],
			},
		}),
	};
});
