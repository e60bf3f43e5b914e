/*
 * Describes a room that has to look as if a princess were asleep in it before she leaves by the
 * window and the door is locked. A thing that changes is given to improves as a row of looks,
 * starting with the one seen first, and spots tells which tray piece belongs on which thing, with
 * the hint and the words that go with it. The looks are built from shared pieces, so a thing keeps
 * its size and place while it changes. spotScene turns all of it into the scene, and its result is
 * spread beside the row.
 */
import { Level4236 } from "../../game/subLevelCode4/Level4236";
import { combined } from "../kit/combined";
import { dance, eat, greet, handsOn, posing, shock } from "../kit/figures";
import { flat } from "../kit/flat";
import { icon } from "../kit/icons";
import { laidOut } from "../kit/laidOut";
import { leftOnFloor, pair } from "../kit/pair";
import { oldRoom } from "../kit/places";
import {
	at,
	box,
	disc,
	drawing,
	faint,
	hang,
	line,
	type Markup,
	markup,
	oval,
	picture,
	shape,
} from "../kit/shapes";
import { effect } from "../kit/sounds";
import { bed, board, cord, curtain, door, lantern, longArm, rope, table } from "../kit/things";
import { vase } from "../kit/things/vase";
import { level } from "../level";
import { grabber } from "../scene/grabber";
import { person } from "../scene/people";
import { improves, spotScene } from "../scene/spotScene";
import { bubble } from "../scene/stage";
import { higher } from "../scene/tall";
import { area, thing } from "../scene/thing";

/**
 * Pictures such as night, shaded and the looks in things are put together at once from consts
 * above them, so a piece has to be declared before it is combined.
 */
export default level(Level4236, () => {
	// Shared by the princess, by the dress laid out in the tray and by the maid once she wears it.
	// Changing it here keeps all three alike, which the swap relies on.
	const LADY = { clothes: "gown", top: "purple", trim: "gold" } as const;

	// The bowl is painted after the food, so it hides the lower half of the heap: the white oval
	// reaches from 4 to 68, and the rim is at 36. The empty bowl shows a flat inside instead, with
	// a chopstick and a last grain painted over it.
	const rice = (full: boolean) =>
		picture("rice bowl", 120, 90, () =>
			[
				full
					? oval(60, 36, 46, 32, "#ffffff") +
						hang(icon("leafy-green", 44), 36, 16) +
						hang(icon("fried-shrimp", 48), 76, 10)
					: oval(60, 36, 50, 12, "#b8cfe0"),
				shape("M6 36H114Q110 82 78 86H42Q10 82 6 36z", "#4f8fd0"),
				full ? "" : box(84, -4, 6, 44, "#a8583a", 3) + disc(34, 35, 4, "#ffffff"),
			].join(""),
		);

	/** What the drawer beside her bed is opened for. */
	const slip = () =>
		at(50, 34, shape("M0 4L48 0L52 40L4 44z", "#fffaf0") + line("M8 14L40 11M9 24L42 21", "#e0524d", 4));
	// The boots stand at x = 20 and 66, both 62 wide, so they overlap by 16 and end at 128, within
	// the drawer's 16 to 134. Like slip this is a function, so that cabinet can draw the contents
	// between the dark inside and the drawer front, which covers them from y = 66 down.
	const boots = () => [20, 66].map((x) => at(x, 14, markup(icon("hiking-boot", 62)))).join("");
	// Called without contents it shows the upper drawer shut. The picture's name takes in the name
	// of the function passed, such as slip or boots; an arrow written directly in the call would
	// have an empty one, so different contents would no longer be told apart by name.
	const cabinet = (inside?: () => Markup) =>
		picture({ name: `bedside cabinet ${inside?.name}`, stands: "firmly" }, 150, 150, () =>
			[
				box(8, 42, 134, 100, "#8f3d28", 6) +
					box(14, 138, 18, 12, "#7a3120", 3) +
					box(118, 138, 18, 12, "#7a3120", 3),
				box(0, 34, 150, 14, "#c9603f", 5),
				box(18, 98, 114, 36, "#b5523a", 5) + disc(75, 116, 6, "#f2b940"),
				inside
					? box(16, 54, 118, 38, "#4d2018", 4) +
						inside() +
						box(10, 66, 130, 32, "#d9705a", 5) +
						disc(75, 82, 6, "#f2b940")
					: box(18, 54, 114, 38, "#b5523a", 5) + disc(75, 73, 6, "#f2b940"),
			].join(""),
		);

	// The same bed is the first look and the ground of the second. Both pictures are 330 by 210,
	// so the bed doesn't shift when the bear is tucked in.
	const bedstead = bed({ width: 330, height: 210, style: "old", blanket: "#e8798f" });
	const sleeper = picture(
		"somebody in bed",
		330,
		210,
		() =>
			markup(bedstead) +
			// The bear looks out up to its forehead, left of the lady who stands before the bed.
			[62, 112].map((x) => disc(x, 66, 17, "#a8683a") + disc(x, 66, 9, "#e8b48a")).join("") +
			disc(87, 94, 36, "#a8683a") +
			shape("M106 156V106Q120 46 200 56T312 110V170Q260 189 206 178T106 181z", "#e8798f") +
			shape("M106 106Q120 46 200 56T312 110Q210 70 106 106z", "#f4a9b5"),
	);
	// The ring is written as a bare ellipse without filling, so the wall shows through it; it
	// comes first, so that the parrot sits in front. Asleep, a pale disc and a curved lid are laid
	// over the eye, and the bird itself stays the same.
	const perch = (asleep: boolean) =>
		picture(
			{ name: "parrot on its ring", flies: true },
			150,
			190,
			() =>
				`<ellipse cx="75" cy="120" rx="56" ry="62" fill="none" stroke="#b8773f" stroke-width="8"/>` +
				box(72, 0, 6, 60, "#b8773f") +
				at(24, 64, markup(icon("parrot", 112))) +
				(asleep
					? disc(63, 86, 8, "#f4f4f4") +
						line("M56 86Q63 93 70 86", "#3a2320", 2.5) +
						at(92, 20, markup(icon("zzz", 56)))
					: ""),
		);
	/** It stands open, and the fair is already lit. */
	const open = picture("open window at night", 360, 400, () => {
		// The sky fills the inside of the frame, from 14 to 346 across and 14 to 386 down. The
		// town uses the same limits, so the two have to be changed together.
		const sky = box(14, 14, 332, 372, "#31508f", 6) + disc(286, 84, 34, "#ffe9a8");
		// The outline rises to three roofs, at 262, 250 and 258, and then runs down to the bottom
		// of the pane, covering the sky behind it.
		const town = shape("M14 300L60 262L104 296L150 250L204 300L262 258L346 304V386H14z", "#22386b");
		// Each pair is the upper left corner of a lit window, 12 by 16. The join is needed: added
		// to a string as it is, the array would put commas between the pieces.
		const lit = [
			[44, 274],
			[92, 304],
			[150, 286],
			[210, 312],
			[262, 284],
			[318, 312],
		]
			.map(([x, y]) => box(x, y, 12, 16, "#ffd36b", 2))
			.join("");
		// From back to front: two nested frames, which leave rims of 8 and 6, then sky, town and
		// lights. Any other order would bury the smaller shapes.
		return box(0, 0, 360, 400, "#a5683c", 14) + box(8, 8, 344, 384, "#c98752", 10) + sky + town + lit;
	});
	// Every added piece gives its shift from the window and its scale; different sizes make the
	// lanterns seem nearer or farther away.
	const night = combined(
		open,
		[lantern(), -130, 120, 0.34],
		[lantern({ color: "#ffb03b" }), -92, 70, 0.26],
		[lantern({ color: "#ffb03b" }), 134, 10, 0.36],
	);
	// Its colour is that of the small curtain in the tray at spot 7, so the two read as the same
	// cloth.
	const drawn = curtain({ width: 350, height: 380, color: "#c8506f", open: true });
	// Built on night, so the lanterns stay behind the curtain, while the rope and lantern of
	// wayOut are added last and hang in front of it. wayOut goes onto both windows, giving four
	// looks: bare, curtained, curtained with rope, and bare with rope. Its as const keeps each
	// entry a tuple of fixed length, as spreading it into combined needs.
	const shaded = combined(night, [drawn, 0, 4]);
	/** The way out, and a lantern for it. */
	const wayOut = [
		[lantern(), 96, 96, 0.5],
		[rope({ height: 376 }), 136, 2, 1],
	] as const;
	/** She sits on it, one jump from the street. */
	const sill = picture(
		"sill before her",
		400,
		34,
		() => box(0, 0, 400, 34, "#a5683c", 8) + box(0, 0, 400, 16, "#d9a066", 8),
	);
	/** With their own shadow: the slippers that take their place lie flat, and have theirs. */
	const walkingBoots = drawing(
		{ name: "boots on the floor", flat: true },
		170,
		80,
		() => faint(0.3, oval(85, 76, 84, 9, "#2a1830")) + markup(pair("hiking-boot")),
	);
	// The clean table is both the second look and the ground on which dirty paints its stains, so
	// wiping them off leaves exactly this table.
	const desk = table({ width: 190, height: 130, cloth: "#fff3d6" });
	/** Somebody has had soup. */
	const dirty = picture(
		"dirty dining table",
		190,
		130,
		() =>
			markup(desk) +
			shape(
				"M22 6H92Q100 22 90 30Q86 62 78 62Q70 62 70 34Q60 32 56 44Q50 54 46 40Q44 28 34 30Q18 24 22 6z",
				"#b4481f",
			) +
			oval(136, 36, 24, 13, "#b4481f") +
			oval(160, 58, 9, 6, "#b4481f") +
			oval(112, 60, 8, 6, "#6f8f2c") +
			oval(50, 16, 12, 5, "#7fa336") +
			oval(134, 34, 8, 5, "#7fa336"),
	);
	// Things listed later stand in front: the princess after the bed, the bowl after the table,
	// the grabber last. The queen, hou, has a voice, a bubble and lines but no figure, so she is
	// only heard, near the door. In spots, onto may list neighbours as further targets: the sponge
	// for the table may land on the bowl as well. The rope on the princess has a key of its own,
	// "9>nv1", since the onto of 9 names just the window. The lantern and the drawer use no tray
	// piece and have by instead of a look.
	return {
		row: {
			configId: 4236,
			levelName: "溜去看灯会",
			title: "装成公主在睡觉，再翻窗，最后锁门",
			time: 180,
			tipType: "E",
		},
		...spotScene(Level4236, {
			place: oldRoom({ only: [], wall: "#9fc4b4", time: "night" }),
			things: [
				improves("chuang_hu", night, shaded, combined(shaded, ...wayOut), combined(night, ...wayOut))
					.at(-180, 24)
					.scaled(1.08)
					.inSight(),
				// Only a tall phone shows it.
				area("deng", -264, 600, 130, 190),
				thing("sill", sill).at(-180, 26),
				higher(thing("", cord()).at(84, 628), 150),
				higher(improves("qiang", perch(false), perch(true)).at(84, 352), 150),
				thing("", board({ width: 130 })).at(84, 196),
				improves("hua", vase("wilted-flower"), vase("tulip")).at(84, 202).scaled(0.8),
				improves(
					"men",
					door({ width: 190, height: 400 }),
					combined(door({ width: 190, height: 400 }), [icon("locked", 90), 42, -14]),
				).at(275, -130),
				improves("chuang", bedstead, sleeper).at(-186, -158).scaled(1.16),
				person(
					"nv1",
					"woman",
					{ ...LADY, pose: "sits", shadow: false },
					{
						// There, outside, it is!
						idle: posing({ handL: [76, 262], handR: [134, 88], lean: 6, head: 6 }, { face: "laughing" }),
						waves: greet(),
						caught: shock(),
					},
				)
					.at(-206, -96)
					.scaled(1.12),
				improves("chouti", cabinet(), cabinet(slip), cabinet(boots)).at(-296, -264).scaled(0.86),
				improves("di_ban", walkingBoots, leftOnFloor("thong-sandal")).at(-112, -262),
				thing("piao", flat(combined(icon("ticket", 96), [icon("ticket", 96), 34, 22])))
					.at(262, -150)
					.scaled(1.2)
					.hidden(),
				person(
					"nv2",
					"girl",
					{ clothes: "tunic", top: "mint" },
					{
						// She won't let go of her hand.
						idle: handsOn(
							posing({ lean: -12, head: 4, legL: -24, legR: 8 }, { face: "straining", watches: "left" }),
							{ left: [-125, 183], right: [-93, 156] },
						),
						alone: shock(),
						proud: posing({ lean: 3, head: 6 }, { face: "happy", watches: "left" }),
						"4236_8": dance(),
						"4236_9": eat({ thing: icon("poultry-leg", 110) }),
					},
					{ yi_fu2: LADY },
				)
					.at(128, -266)
					.scaled(1.14),
				// Before her: her skirts are wide.
				improves("can_zhuo", dirty, desk).at(282, -316),
				improves("fancai", rice(true), rice(false)).at(296, -194).scaled(0.75),
				grabber(longArm("#f8c8a4", "smooth", "#7a4a21")),
			],
			tray: { columns: 5 },
			speaker: "nv1",
			spots: {
				1: {
					look: "tulip",
					onto: "hua",
					hint: "郁金香拖到架子上的蔫花",
					says: "换枝鲜花！谁出远门还管花？",
				},
				2: {
					look: "teddy-bear",
					onto: ["chuang", "nv1"],
					hint: "小熊拖到床上，盖好被子",
					says: "小熊盖好被子，露一撮毛就行。",
				},
				3: {
					look: laidOut(LADY),
					onto: "nv2",
					hint: "紫裙子给丫鬟，换她当公主",
					says: "今晚你是公主！……公主走路不蹦。",
				},
				4: {
					look: "sponge",
					onto: ["can_zhuo", "fancai"],
					hint: "海绵拖到右边的脏餐桌",
					says: "餐桌擦亮了！我平时可没这么乖。",
				},
				5: {
					look: "chopsticks",
					onto: ["fancai", "can_zhuo", "nv1"],
					hint: "筷子拖到桌上的饭菜，吃光光",
					says: "饭吃光！不吃饱怎么逛灯会？",
				},
				6: {
					look: "thong-sandal",
					onto: ["di_ban", "chuang"],
					hint: "拖鞋拖到床边的靴子",
					says: "靴子藏抽屉，拖鞋摆整齐！",
				},
				// It is in the way of the window where she sits.
				7: {
					look: curtain({ width: 90, height: 96, color: "#c8506f" }),
					onto: ["chuang_hu", "qiang", "nv1"],
					hint: "粉窗帘拖到窗户上，该天黑了",
					says: "拉上窗帘！鹦鹉以为半夜了，替我打呼噜！",
				},
				8: {
					look: "poultry-leg",
					onto: ["nv2", "nv1"],
					hint: "鸡腿给丫鬟，公主晚上也吃",
					says: "吃鸡腿要吧唧嘴，跟我一模一样！",
				},
				9: {
					look: "knot",
					onto: "chuang_hu",
					hint: "别的都像了，绳子拖到窗户上",
					says: "绳子放好！外面糖葫芦在叫我！",
				},
				"9>nv1": {},
				deng: { by: "tap" },
				chouti: { by: "down", anyhow: true },
				10: {
					look: "key",
					onto: "men",
					hint: "窗户放好绳子后，钥匙拖到门上",
					says: "锁门！谁也别来“叫醒”我！",
				},
			},
			voices: { nv1: "woman", nv2: "girl", hou: "oldWoman" },
			bubbles: [bubble("hou", 270, 250)],
			lines: {
				1: ["nv1", "今晚灯会！可母后让我早睡。"],
				2: ["nv2", "公主，皇后娘娘半夜会来查房！"],
				3: ["nv1", "那就让她看见，我睡得可香了！"],
				14: ["hou", "（敲门）女儿！母后买了两张灯会的票！"],
				15: ["hou", "咦？睡着的人，怎么在爬窗户？！"],
				16: ["hou", "锁什么门？……屋里怎么有人在偷笑？"],
				17: effect("knock", "4236_knock"),
				18: effect("door", "4236_door"),
				19: ["nv2", "唔唔……公主睡着了！我是……枕头！"],
				20: ["nv1", "等等！还有东西没用上，会露馅的！"],
				21: ["nv1", "先别锁！我还在屋里，一笑就露馅！"],
				22: ["nv1", "屋里像极了！灯会，我来啦！"],
				23: ["nv1", "我有得穿！今晚谁当公主？"],
				24: ["nv1", "不穿！摆着给母后看就行！"],
				26: ["nv1", "别绑我呀！我要下楼！"],
				25: ["nv1", "别插她头上！筷子不是簪子！"],
				27: ["nv2", "这是雀斑，不是菜汤！"],
				29: ["nv1", "灯留着！母后知道我怕黑。"],
				30: ["nv1", "纸条？“灯会票，第二张半价。”谁塞的？"],
				31: ["nv1", "靴子在里头躲着呢！"],
				32: ["nv1", "窗早开了！等屋里像我睡着了，我就翻。"],
				28: ["nv1", "我洗过澡啦！谁喝汤洒了？"],
			},
		}),
	};
});
