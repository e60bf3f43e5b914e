/*
 * Builds the data for a level in which a boy has to break a maths mark of nine to his mother as
 * nicely as he can: the scene, the poses, the spoken texts and the sounds. The drawings are made
 * first, inside the one function handed to level, and then placed in the list of things that goes
 * to replyScene. The parts are tied together by name. The woman and the boy are named as people
 * and again as voices, asker, answerer and speakers of lines, so a changed name has to be changed
 * in all these places.
 */
import { Level8019 } from "../../game/subLevelCode8/Level8019";
import { byHandle } from "../kit/byHandle";
import { adore, BEHIND, beHit, cheer, cry, dance, posing, rage, take, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { at, box, line, oval, picture, resized, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { level } from "../level";
import { hoppers, moods, person, uneasy } from "../scene/people";
import { listening } from "../scene/replies";
import { replyScene } from "../scene/replyScene";
import { higher, nearer } from "../scene/tall";
import { group, thing } from "../scene/thing";
import { words } from "../scene/words";

/**
 * Coordinates in a picture count from its own top left corner, and later parts of the joined
 * string are painted over earlier ones. On the paper the four grey rules fall at 84, 102, 120 and
 * 138, below the nine and inside the height of 160. Paper and megaphone are each drawn once and
 * used twice: the paper in the woman's hand and in the bag, the megaphone in the boy's hand and,
 * resized by 0.7, as the item to drag. A change to either drawing shows in both places.
 */
export default level(Level8019, () => {
	const paper = picture(
		"test",
		130,
		160,
		() =>
			box(0, 0, 130, 160, "#fffdf5", 6) +
			// Nine points, in red.
			line("M82 30A17 17 0 1 0 82 31V44Q80 64 54 66", "#e2342d", 8) +
			times(4, (i) => line(`M16 ${84 + i * 18}h98`, "#d8ccb8", 4)),
	);

	/** It lies on its handle, and points at whoever shall hear it. */
	const megaphone = picture(
		"megaphone",
		160,
		130,
		() =>
			line("M104 76V112H122V78", "#3f4a63", 9) +
			shape("M18 8L108 40V80L18 112z", "#f2523c") +
			shape("M18 8L108 40V54L18 42z", "#ff7a63") +
			box(102, 36, 32, 48, "#fff4e2", 8) +
			box(130, 44, 16, 32, "#3f4a63", 6) +
			oval(18, 60, 14, 54, "#ffd9d0") +
			oval(19, 60, 8, 40, "#8f2a22"),
	);

	/** His voice has gone through the wall. */
	const hole = picture({ name: "hole in the wall", flat: true }, 340, 190, () => {
		// One outline serves twice, so the broken rim and the view through it keep the same ragged
		// form. The first copy is painted whole; the second, at 0.9, lies over it and leaves the
		// first showing as a rim. Shrinking 340 by a tenth frees 34, and half of that is the 17;
		// 190 frees 19, and 9.5 is rounded to 10. A new size or scale needs new offsets, or the
		// rim grows thicker on one side.
		const edge =
			"M20 92L48 50L34 22L92 34L128 6L176 26L226 4L252 32L312 20L300 66L330 98L304 130L316 166L250 160L214 184L160 164L104 186L78 160L26 168L40 126z";
		// The lower corners, from 316 166 round to 26 168, are copied from the edge, and a
		// straight line at height 128 closes them. The two upper corners lie where the edge
		// crosses that height: its left side, running from 26 168 to 40 126, passes it at about x
		// 39, and its right side at about x 305. When a low corner of the edge moves, move it here
		// too, or the floor will run over the rim or leave a gap.
		const floor = "M39 128H305L316 166L250 160L214 184L160 164L104 186L78 160L26 168z";
		return shape(edge, "#b9654c") + at(17, 10, shape(edge, "#55719c") + shape(floor, "#d9a06c"), 0.9);
	});

	/** She has kept them all. */
	const framedTest = (points: string, x: number, y: number, turn: number) =>
		higher(
			thing(
				"",
				picture(
					`framed test with ${points}`,
					118,
					138,
					() =>
						box(0, 0, 118, 138, "#e0a83a", 8) +
						box(10, 10, 98, 118, "#fffdf5", 3) +
						line("M22 96H96M22 112H80", "#d8ccb8", 5),
				),
			)
				.at(x, y)
				.turned(turn)
				.holding(words(points, 70, [80, 84], 0xe2342d).at(0, 16)),
			130,
		);

	// The spread comes after row, so a row in the result of replyScene would replace this one.
	// Nine rounds offer three replies, each a short text paired with a longer one; no field marks
	// a reply as right, so it can be told from the others only by its place or its text. The tenth
	// has one bare string, and a hint where the others have a smile. That hint speaks of the
	// megaphone and the boy, so it has to agree with the entry in uses.
	return {
		row: {
			configId: 8019,
			levelName: "考了九分",
			title: "数学考了九分！\n别撒谎，说得好听点",
			time: 0,
			tipType: "E",
		},
		...replyScene(Level8019, {
			place: livingRoom({ time: "dusk", wall: "#7fb0ac", without: ["carpet", "window", "picture"] }),
			things: [
				framedTest("1", 96, 450, -5),
				framedTest("2", 212, 424, 3),
				framedTest("4", 314, 456, -3),
				higher(
					group("neighbours", [
						thing("", hole).at(0, 58),
						hoppers("", 92, "old-man", "cat-face", "dog-face"),
					]).at(178, 208),
					60,
				).hidden(),
				nearer(
					person(
						"nv",
						"woman",
						{ clothes: "apron", top: "orange", hair: "#7a4a30" },
						{
							// She wants to see what he has there.
							idle: posing(
								{ handL: [92, 20], handR: [156, 136], lean: -13, head: -4, legL: -10, legR: 10 },
								{ watches: "right", carries: true },
							),
							say: talk,
							...listening,
							takes: take({ length: 1 }),
							proud: cheer({ length: 1.2 }),
							moved: adore({ length: 1.4 }),
							throws: rage,
							"8019_42": cry({ face: "tearful", length: 1.6 }),
							treats: cheer({ thing: icon("poultry-leg", 120), side: "left" }),
						},
						{ ...moods("angry"), knows: { holds: byHandle(paper, -0.45, 0), holdsIn: "left" } },
					)
						.at(-162, -215)
						.scaled(1.28),
					1.16,
				),
				nearer(
					uneasy(
						person(
							"boy",
							"boy",
							{ clothes: "sporty", top: "sky", build: "small" },
							{
								idle: posing(
									{ handL: [96, 150], handR: BEHIND, lean: -7, head: 6, legL: -12, legR: 12 },
									{ face: "worried", watches: "left", carries: true },
								),
								say: talk,
								shouts: talk({ thing: megaphone, side: "left", face: "straining" }),
								"shows rise": talk({ thing: icon("chart-increasing", 110), side: "left", length: 2.4 }),
								"shows meat": talk({ thing: icon("poultry-leg", 100), side: "left", length: 2.4 }),
								"shows five": talk({ thing: icon("keycap-5", 90), side: "left", length: 2.4 }),
								brags: cheer({ length: 1.4 }),
								idle2: dance,
								hit: beHit,
							},
						),
					)
						.at(186, -215)
						.scaled(1.42),
					1.16,
				),
				// Its points are deep in the bag.
				thing("in the bag", paper).at(46, -153).scaled(0.6).turned(172),
				thing("", icon("backpack", 136)).at(44, -170),
				thing("8019_44", icon("thong-sandal", 110)).at(-210, 170).hidden(),
			],
			uses: { XH: { look: resized(megaphone, 0.7), at: [-312, -186], onto: "boy" } },
			voices: { nv: "woman", boy: "boy" },
			asks: "nv",
			replies: "boy",
			rounds: [
				{
					ask: "数学考得怎么样？上次是四分吧？",
					replies: [
						["九分，满分一百", "九分！……满分一百。"],
						["进步了一倍多", "进步了一倍多！老师都没想到！"],
						["老师看哭了", "老师改着改着，哭了。"],
					],
					smile: "数学没白学",
				},
				{
					ask: "是吗？那在班里排第几？",
					replies: [
						["前五十名", "前五十名！很稳！"],
						["从后面数，第一", "第一！……从后面数。"],
						["老师不忍心排", "老师不忍心排，说给我留点面子。"],
					],
					smile: "一共五十个",
				},
				{
					ask: "不错嘛！你们班有多少人？",
					replies: [
						["正好五十个", "正好五十个……糟了。"],
						["加上老师五十一", "加上老师，五十一。老师考得比我好。"],
						["可热闹了", "人多，可热闹了！妈妈你饿不饿？"],
					],
					smile: "热闹就好",
				},
				{
					ask: "那卷子呢？拿回来我看看！",
					replies: [
						["在书包最里面", "在书包最里面，怕弄皱了！"],
						["被咱家的狗吃了", "被狗吃了！……咱家没有狗？"],
						["折成飞机了", "折成飞机，飞得比分数高多了！"],
					],
					smile: "再往里一点",
				},
				{
					ask: "老师说明天要来家访？",
					replies: [
						["她想见见您", "她说，这样的孩子，妈妈一定不简单！"],
						["来接着哭", "上次没哭完，来咱家接着哭。"],
						["别给她开门", "妈妈，明天咱们假装不在家！"],
					],
					smile: "先泡好茶",
				},
				{
					ask: "我考考你。二加三等于几？",
					replies: [
						["等于九", "九！我今天跟九特别有缘。"],
						["等我脱了鞋", "等等，我脱了鞋，数数脚趾！"],
						["等于五", "五！会的题，我都会！"],
					],
					smile: "这题会",
				},
				{
					ask: "考试的时候，你在想什么？",
					replies: [
						["想中午的鸡腿", "想鸡腿。想了整整一个半小时。"],
						["想妈妈", "想妈妈！想得一道题都看不清。"],
						["想怎么骗您", "想回家怎么跟您……咳，没什么。"],
					],
					smile: "分数也想妈妈",
				},
				{
					ask: "找到了！咦，上面怎么有个“9”？",
					replies: [
						["是我的分数", "那是我的分数！……您当没听见。"],
						["老师亲手写的", "老师亲手写的！教了三十年，头一回写！"],
						["倒过来是六", "倒过来看，是六。更糟了……"],
					],
					smile: "老师字真好看",
				},
				{
					ask: "你是不是有话瞒着妈妈？",
					replies: [
						["有，不好意思说", "有……就是，不好意思大声说。"],
						["瞒了八件", "瞒了八件。您想先听哪件？"],
						["去问老师吧", "您问老师吧，她讲得比我生动。"],
					],
					smile: "脸都红了",
				},
				{
					ask: "说吧，妈妈听着。大声点！",
					replies: ["（小声）我……爱……"],
					hint: "地上的喇叭，拖给男孩，让他大声说",
				},
			],
			lines: {
				38: ["nv", "全小区都听见了！走，吃鸡腿去！"],
				41: ["boy", "明天，我考十分！"],
				39: ["nv", "九分？！你给我站住！"],
				42: ["nv", "啊？蚊子在叫？大声点！"],
				40: ["boy", "妈——妈——！我——爱——你！！"],
				1001: effect("slap", "8019_slap"),
				1002: effect("clap", "8019_clap"),
			},
		}),
	};
});
