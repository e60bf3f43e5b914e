/*
 * Sets up the scene of a hungry bowl that is filled in eight steps by lucky phrases, which the
 * player acts out with the things and people around it. Functions draw the objects that have
 * several states, such as the bowl, the pine and the medals, with the state as their argument. The
 * things list places these pictures under string ids, and items, voices and lines refer to the
 * same ids. Many results of an action already lie in the scene as hidden things, for instance the
 * two letters on the banner, and only have to be shown.
 */
import type { Picture } from "../../engine";
import { GOLD, Level4011 } from "../../game/subLevelCode4/Level4011";
import { byHandle } from "../kit/byHandle";
import { cheer, dance, keeping, posing, shock, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { shop } from "../kit/places";
import { at, box, disc, drawing, faint, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { board } from "../kit/things";
import { officialHat } from "../kit/things/court";
import { goldIngot } from "../kit/things/goldIngot";
import { kettle } from "../kit/things/utensils";
import { worn } from "../kit/worn";
import { luckySign, written } from "../kit/written";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { shod } from "../scene/landing";
import { person, stages } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { area, thing } from "../scene/thing";
import { words } from "../scene/words";

/**
 * GOLD comes from the module of the game class, and things makes a hidden ingot for each name in
 * it, so a name added there gets its ingot without a change here. Pictures made by a function
 * carry its argument in their name, such as rake 100 and rake 350, which keeps the versions of one
 * drawing apart.
 */
export default level(Level4011, () => {
	/** Along the opening of the bowl, in front (1) or at its back (-1). */
	const teeth = (side: 1 | -1) =>
		times(7, (i) => {
			// Seven teeth from 46 to 214, evenly spread around 130, the middle of the opening.
			const x = 46 + i * 28;
			// The foot of each tooth follows the ellipse of the opening, 112 wide and 18 high from
			// its middle (130, 94). The middle tooth gets 112 in front and 76 at the back, the
			// outer ones about 106 and 82. The root needs x within 112 of the middle: a ninth
			// tooth at 270 would give NaN and spoil the path.
			const y = 94 + side * 18 * Math.sqrt(1 - ((x - 130) / 112) ** 2);
			// The base is pushed 2 outwards and the tip points across the opening: up by 27 in
			// front, down by 15 at the back. For the middle tooth the tips are at 85 and 91, so
			// the two rows overlap when the front one is shown.
			return shape(
				`M${x - 13} ${y + side * 2}L${x} ${y - side * (side > 0 ? 27 : 15)}L${x + 13} ${y + side * 2}z`,
				"#fffaf0",
			);
		});
	// The order of drawing makes the depth: opening, back teeth, coins, and then the front wall,
	// which hides the lower part of the heap. Below 8 the bowl has back teeth, a dark inside and a
	// watering mouth; at 8 all of that gives way to a content face. The front teeth are not part
	// of it but lie in the scene as bite, so that something can stand between the two rows.
	const bowl = (found: number) => ({
		...picture(
			`treasure bowl ${found}`,
			260,
			210,
			() =>
				box(78, 190, 24, 18, "#c9811a", 6) +
				box(158, 190, 24, 18, "#c9811a", 6) +
				oval(130, 92, 126, 24, "#ffd866") +
				oval(130, 94, 112, 18, found < 8 ? "#7a1f1a" : "#8a5212") +
				(found < 8 ? teeth(-1) : "") +
				times(found * 2, (i) => {
					// A heap: four in a row, closer together the higher they lie.
					const row = Math.floor(i / 4);
					// The shift by one fills a row from its middle: i 0 to 3 give the offsets
					// -0.5, 0.5, 1.5 and -1.5. As each step adds two coins, a half-filled row is
					// always a pair in the centre, at 104 and 156 for the first step. The spacing
					// shrinks from 52 in the bottom row to 31 in the fourth, which lies 66 higher.
					return hang(icon("coin", 54), 130 + (((i + 1) % 4) - 1.5) * (52 - row * 7), 92 - row * 22);
				}) +
				shape(
					"M4 92Q12 118 130 118T256 92Q256 156 214 186Q200 200 176 200H84Q60 200 46 186Q4 156 4 92z",
					"#f5b730",
				) +
				shape("M4 92Q12 118 130 118T256 92Q256 102 253 112Q230 134 130 134T7 112Q4 102 4 92z", "#ffd866") +
				line("M24 140Q30 162 52 178", "#ffe9a3", 8) +
				(found < 8
					? // Hungry: its mouth waters, and that is all of its opening.
						line("M48 134L88 146M212 134L172 146", "#6e3c0c", 9) +
						disc(74, 158, 17, "#ffffff") +
						disc(186, 158, 17, "#ffffff") +
						disc(69, 154, 9, "#3a2214") +
						disc(181, 154, 9, "#3a2214") +
						shape("M104 110H156V154Q156 182 130 182T104 154z", "#e8574e") +
						line("M130 116V156", "#b93a36", 5) +
						shape("M150 172Q166 194 156 204T144 194z", "#9fdcf7")
					: line("M84 156Q94 142 104 156M156 156Q166 142 176 156", "#6e3c0c", 7) +
						shape("M108 160H152Q148 188 130 188T108 160z", "#8a2c1c") +
						shape("M117 178Q130 168 143 178Q138 188 130 188T117 178z", "#f07a6a")) +
				oval(62, 168, 12, 7, "#f08a3c") +
				oval(198, 168, 12, 7, "#f08a3c"),
		),
		face: { x: -75, y: -130, width: 150, height: 150 },
	});
	/** There is something in it: it shines up to whoever stands before it. */
	const glow = drawing("glow of gold", 520, 520, () =>
		times(12, (i) =>
			at(260, 260, faint(0.2, shape("M0 0L-30 -236Q0 -262 30 -236z", "#FFE9A0")), 1, i * 30 + 15),
		),
	);
	// One tree for both states of the pine, so the dry and the watered one have the same outline.
	const fir = icon("evergreen-tree", 150);
	// The pot comes after the tree and covers its foot. The scene gives the dry pine as the first
	// look and the watered one as the second.
	const pine = (wet: boolean) =>
		picture(
			`pine ${wet}`,
			150,
			230,
			() => hang(wet ? fir : worn(fir), 75, 80) + shape("M34 146H116L106 226H44z", "#c9704a"),
		);
	// The C is an arc that belongs to the banner; the gaps for E and O are centred near 190 and
	// 290. The patches of onBanner, 88 square at just these places, cover the fresh paint and the
	// nails completely: the left one reaches from 146 to 234 over a gap from 152 to 226. If a gap
	// moves, the x given to onBanner has to move too.
	const banner = picture(
		{ name: "banner", staysClear: true },
		380,
		110,
		() =>
			line("M60 6V-40M320 6V-40", "#8a5a35", 7) +
			box(0, 0, 380, 110, "#e0a93a", 12) +
			box(8, 8, 364, 94, "#c92f2f", 8) +
			line("M114 38A30 30 0 1 0 114 74", "#ffe08a", 15) +
			// Where two letters have fallen off, the paint is still fresh, and their nails are left.
			box(152, 18, 74, 74, "#a52222", 10) +
			disc(289, 55, 38, "#a52222") +
			[
				[164, 30],
				[214, 30],
				[164, 80],
				[214, 80],
				[289, 28],
				[289, 82],
			]
				.map(([x, y]) => disc(x, y, 5, "#f5c95a"))
				.join(""),
	);
	/** It covers the gap for its letter, and is as large as the banner: so the same light falls on its paint. */
	const onBanner = (look: Picture, x: number, turn = 0) =>
		picture(
			`${look.name} on the banner`,
			380,
			110,
			() => box(x - 44, 11, 88, 88, "#c92f2f") + at(x, 55, hang(look, 0, 0, 0.84), 1, turn),
		);
	/** Three tines: it is an E when it lies on its side. */
	const tines = shape(
		"M8 8Q14 0 20 8V62H43V8Q50 -2 57 8V62H80V8Q86 0 92 8V66Q92 78 80 78H20Q8 78 8 66z",
		"#8d97a6",
	);
	// Only the handle grows with the length, while the tines keep their size. It runs from 76 to 8
	// above the lower edge, so a length must be well over 84. The 100 on the banner leaves a mere
	// stub, which makes the turned rake an E.
	const rake = (length: number) =>
		picture(`rake ${length}`, 100, length, () => line(`M50 76V${length - 8}`, "#a9673c", 12) + tines);
	// The pepper and the persimmon that show on it are hidden things of their own at 250 and 294,
	// 50 above its middle. They have to be moved along with it.
	const drum = icon("long-drum", 130);
	// The persimmon to be dragged starts at 150, 388, in the mouth of this measure, and the hidden
	// sun waits at nearly the same point. That is why the hint sends the persimmon to the drum
	// before the sun comes in.
	const measure = picture(
		"measure",
		140,
		110,
		() =>
			shape("M10 10H130L114 106H26z", "#c98752") +
			shape("M10 10H130L126 30H14z", "#a9673c") +
			written("斗", 70, 68, 66, "#fff1dc"),
	);
	/** Who is first in three examinations has three of them: so many shine already. */
	const medals = (won: number) =>
		picture(`medals ${won}`, 150, 150, () =>
			at(
				0,
				40,
				line("M55 -12Q20 4 27 30M95 -12Q130 4 123 30", "#c92f2f", 7) +
					times(3, (i) => {
						// The medals hang at x 27, 75 and 123, the middle one 6 lower. With a
						// radius of 23 they reach from 4 to 146 and stay inside the width of 150.
						const [x, y] = [27 + i * 48, i === 1 ? 44 : 38];
						// They light up from the left: with 2 won, the medals 0 and 1 shine and
						// the third stays dull. The girl starts with none, and her looks medals1
						// to medals3 show the rest.
						const shines = i < won;
						// The smaller disc leaves a rim of 4. All strokes of the character are
						// offsets from the middle of the medal, so they move with it and stay
						// within the inner disc.
						return (
							disc(x, y, 23, shines ? "#d98a12" : "#8f8496") +
							disc(x, y, 19, shines ? "#ffd23f" : "#c9c0cf") +
							// 元
							line(
								`M${x - 8} ${y - 11}H${x + 8}M${x - 13} ${y - 2}H${x + 13}M${x - 4} ${y - 2}Q${x - 4} ${y + 9} ${x - 12} ${y + 12}M${x + 4} ${y - 2}V${y + 8}Q${x + 4} ${y + 12} ${x + 12} ${y + 10}`,
								shines ? "#a8410f" : "#75697d",
								4,
							)
						);
					}),
			),
		);
	/** They lie over what it bites. */
	const bite = picture("teeth in front", 260, 210, () => teeth(1));
	// After the first point the path is relative, so x shifts the whole foot. It reaches from x -
	// 4 to x + 40.
	const flipper = (x: number) =>
		shape(`M${x + 14} 6h10l4 34l12 32l-14 -6l-8 8l-8 -8l-14 6l12 -32z`, "#ff8a3d");
	/** Squat, with four dry leaves on top: no tomato. */
	const persimmon = (size: number) =>
		picture(`persimmon ${size}`, size, size, () =>
			at(
				0,
				0,
				oval(46, 56, 42, 32, "#e8601c") +
					oval(44, 52, 37, 27, "#fb7d2a") +
					line("M46 34Q30 52 34 80M46 34Q62 52 58 80", "#ec6a1f", 4) +
					oval(26, 50, 7, 11, "#ffc08a") +
					[-62, -20, 20, 62]
						.map((turn) =>
							at(46, 32, shape("M0 0Q-13 -10 -9 -25Q0 -30 9 -25Q13 -10 0 0z", "#7f8f3c"), 1, turn),
						)
						.join("") +
					line("M46 32V12", "#7a5230", 8),
				size / 92,
			),
		);
	/** It hangs beside the other one, and waits for whoever points at it. */
	const fortuneSign = picture({ name: "sign of fortune", tells: true }, 96, 96, () =>
		at(48, 48, box(-33, -33, 66, 66, "#e23b3b", 4), 1, 45),
	);
	// Side by side they span 2 to 46 and 44 to 88, which just fits the width of 92. This pair is
	// the item to drag; on the man's shoes the separate drawing foot is used.
	const feet = picture("duck feet", 92, 80, () => flipper(6) + flipper(48));
	/** As it stands on the floor, over the shoe. */
	const foot = picture(
		"duck foot",
		104,
		56,
		() =>
			shape("M10 4Q22 -2 36 4L48 16L100 20L88 30L98 44L74 42L62 54L44 46L12 40Q2 30 10 4z", "#ff8a3d") +
			line("M44 24L90 22M42 30L88 41M38 34L60 48", "#e06a1c", 4),
	);

	// A key with > stands for one item on one target: the handbag has its look and its hint in the
	// first entry, and the entry for 7gu adds only other words. Plain text in says belongs to the
	// speaker of the scene, the girl; a pair names somebody else. Hence the man's gesture is told
	// by her, while his puns are his own.
	return {
		row: {
			configId: 4011,
			levelName: "聚宝盆",
			title: "聚宝盆饿了，只吃吉利话！\n八句，一句一句演出来",
			time: 150,
			tipType: "E",
		},
		card: { at: [0, -25], width: 760, without: ["fa"] },
		...itemScene(Level4011, {
			place: shop({ only: [], wall: "#9cc7bd" }),
			// Later things lie in front, so the girl comes before the bowl, and the front teeth
			// come after the man whose fork they hold. The teeth fit the opening because bite has
			// the size and the scale of the bowl: half of its height, 105 times 1.85, is about
			// 194, the distance between -350, where the bowl stands, and -156, the middle of bite.
			// Change the place or scale of one only together with the other.
			things: () => [
				area("lanterns", 130, 610, 460, 260),
				thing("hengfu", banner).at(-130, 410),
				thing("4hengfu_e", onBanner(rake(100), 190, 90))
					.at(-130, 410)
					.hidden(),
				thing("4hengfu_o", onBanner(icon("basketball", 84), 290))
					.at(-130, 410)
					.hidden(),
				thing("7gu", drum).at(275, 330),
				thing("guLajiao", icon("hot-pepper", 58)).at(250, 380).hidden(),
				thing("guShiZi", persimmon(56)).at(294, 380).hidden(),
				thing("", board({ width: 300, height: 24 })).at(230, 255),
				thing("2dou", measure).at(150, 322),
				thing("ri", icon("sun-with-face", 90)).at(150, 390).hidden(),
				thing("", glow).at(134, -100).scaled(1.4),
				thing("", board({ width: 170, height: 22 })).at(300, -66),
				twoLooks("qingsong", pine(false), pine(true)).at(306, 60),
				thing("fuZiRect", luckySign(104)).at(14, 292),
				thing("fa", fortuneSign)
					.at(238, 190)
					.holding(words("发", 54, [70, 70], 0xffe9a8)),
				thing("bao", icon("handbag", 80)).at(-66, 298).hidden(),
				thing("bao on drum", icon("handbag", 80)).at(330, 306).hidden(),
				person(
					"girl",
					"woman-student",
					{ clothes: "frock", top: "pink", wears: medals(0) },
					{
						idle: posing(
							{ handL: [70, 226], handR: [70, 226], lean: 3, head: -6 },
							{ face: "shocked", watches: "down" },
						),
						glad: cheer,
					},
					Object.fromEntries([1, 2, 3].map((won) => [`medals${won}`, { wears: medals(won) }])),
				)
					.at(104, -172)
					.scaled(0.86),
				stages("jubaopen", 8, bowl).at(134, -350).scaled(1.85),
				person(
					"xiaohai",
					"boy",
					{ clothes: "tunic", top: "orange", build: "small" },
					{
						idle: posing(
							{ handR: [118, 132], handL: [74, 62], lean: 14, legR: 20 },
							{ watches: "right", face: "fearful" },
						),
						glad: cheer,
					},
					{ qiu: { holds: icon("basketball", 110), holdsIn: "left" } },
				)
					.at(-292, -318)
					.scaled(0.8),
				shod(
					person(
						"man",
						"man-farmer",
						{ clothes: "overalls", top: "sky" },
						{
							idle: posing(
								// It has his fork, and he wants it back.
								{ handL: [-6, 70], handR: [92, 66], lean: 20, head: -8, legL: -6, legR: 34, crouch: 10 },
								{ face: "straining", watches: "down right", carries: true },
							),
							glad: keeping(cheer(), { handL: [-6, 62], handR: [92, 66], lean: 20, crouch: 10 }),
							waddles: dance,
							points: posing(
								{ handL: [34, 84], handR: [140, 232], lean: -5, head: -4 },
								{ face: "laughing", watches: "up right" },
							),
							shock,
						},
						{ dingpa: { holds: byHandle(rake(350), -0.22, 0.2, 111) }, feet: { shoes: "#ff8a3d" } },
					)
						.at(-140, -330)
						.scaled(1.16),
					thing("puL", foot).at(20, 6).hidden(),
					thing("puR", foot).at(20, 6).hidden(),
				),
				// She stands in the bowl, and all that is seen of her can be pressed.
				area("all of her", 104, 50, 190, 280),
				thing("bite", bite).at(134, -156).scaled(1.85),
				GOLD.map((name) => thing(name, goldIngot).above(5).hidden()),
				person(
					"cai_shen_2",
					"man-white-hair",
					{ clothes: "robe", top: "red", trim: "gold", hat: officialHat },
					{ idle: wave },
				)
					.at(268, -112)
					.scaled(0.7)
					.hidden(),
			],
			tray: { columns: 4, cell: 100 },
			speaker: "girl",
			items: {
				girl: {
					by: "tap",
					onto: "all of her",
					hint: "连点戴学士帽的姑娘三下",
					says: "三元！一、二、三，连中三元！",
				},
				qiu: {
					look: "basketball",
					onto: "hengfu",
					says: "字母齐了！明年我当老板！",
				},
				dingpa: {
					look: rake(140),
					onto: "hengfu",
					hint: "男孩的篮球、爸爸的耙子，都拖到写着C的横幅上",
					says: "字母齐了！一家三口都是老板！",
				},
				"6shuihu": {
					look: kettle(),
					onto: "qingsong",
					hint: "水壶拖到右边的松树上，浇水",
					says: [["man", "青松，轻松！赚钱特别轻松！"]],
				},
				"5qingsong_bao": {
					look: "handbag",
					at: [306, 102],
					onto: "fuZiRect",
					hint: "给松树浇水，树上的包拖到“福”字上",
					says: [["man", "包加福，暴富！"]],
				},
				"5qingsong_bao>7gu": { says: [["man", "包，鼓！钱包天天鼓鼓的！"]] },
				"7lajiao": {
					look: "hot-pepper",
					onto: "7gu",
					hint: "辣椒和柿子，都拖到架子上的鼓",
					says: [["man", "鼓、柿都红了，股市大涨！"]],
				},
				"7shizi": {
					look: persimmon(92),
					at: [150, 388],
					onto: "7gu",
					says: [["man", "鼓、柿一片红，股市大涨！"]],
				},
				"8yazi_jiao": {
					look: feet,
					hint: "橙色脚蹼给戴棕帽子的爸爸，嘎！",
					says: [["man", "脚上有蹼，赚钱有谱！嘎！"]],
				},
				man: {
					by: ["up", "left", "right"],
					hint: "按住戴棕帽子的爸爸，往上一划",
					says: "爸爸伸手一指：今年，指定发！",
				},
				"2taiyang": {
					look: "sun-with-face",
					onto: "2dou",
					hint: "柿子先拖到鼓上，再把太阳拖进“斗”",
					says: "日进斗金！小心，斗要烤糊了。",
				},
				fuZiRect: { by: "tap", says: "福倒了，福到了！……这句它天天吃，腻了。" },
				fa: { by: "tap", says: [["man", "“发”贴好了，我的手还没指呢！"]] },
				xiaohai: { by: "tap", says: [["xiaohai", "我认得头一个！后面两个掉了！"]] },
				jubaopen: { by: "tap" },
			},
			voices: { girl: "woman", man: "man", cai_shen_2: "oldMan", xiaohai: "baby" },
			lines: {
				1: ["girl", "聚宝盆张嘴了：不吃饭，只听吉利话！"],
				10: ["cai_shen_2", "谁在喊我？哦，这盆是我落下的。"],
				11: ["girl", "中了一元！"],
				12: ["girl", "又中一元！"],
				20: ["girl", "我戴着三个“元”呢，一个都没中！"],
				28: ["girl", "哎哟！球太大了！要一个、一个地中！"],
				21: ["man", "我手闲着呢！我一指，谁都发！"],
				23: ["xiaohai", "我脚小，给爸爸！"],
				24: ["girl", "红包？它刚吃过一个！它说还要涨！"],
				25: ["girl", "红红火火？灯笼天天念，它听腻了！"],
				26: ["man", "鼓，柿……股市？可它还没红呢！"],
				27: ["man", "鼓红了！还差个“市”，谁跟它同音？"],
				30: ["girl", "它咂咂嘴：这句才说了一半！"],
				33: ["man", "包发？它嫌太直白，要听新鲜的！"],
				34: ["girl", "柿子当“O”？放两天就瘪了！"],
				35: ["girl", "三元都中完了！没有第四元！"],
				31: ["xiaohai", "我太矮，啥也够不着！看爸爸的！"],
				32: ["man", "指过啦！今年，指定发！"],
				16: ["girl", "它不吃东西！演成吉利话才香！"],
				17: ["girl", "它能演哪句吉利话？看看墙上和架上！"],
				15: ["man", "斗里还有个柿子呢，先拿出来！"],
				14: ["man", "……能不能，先借我们用一晚？"],
			},
		}),
	};
});
